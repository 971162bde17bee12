import { answerOf, type AnyReply } from "@/net/answerOf";

/** The first records that a reply brings; none when the call has failed. */
export function recordsOf<Row>(reply: AnyReply & { data?: Row[] }, count: number): Row[] {
  const { success, data } = answerOf(reply);
  return success && Array.isArray(data) ? data.filter((record) => record != null).slice(0, count) : [];
}
