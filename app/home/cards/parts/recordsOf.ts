import { listOf } from "@/common/listOf";
import { answerOf, type AnyReply } from "@/net/answerOf";

export interface Records<Row> {
  success: boolean;
  data: Row[];
}

/** The first records that a reply brings; none when the call has failed. */
export function recordsOf<Row>(reply: AnyReply & { data?: Row[] }, count: number): Records<Row> {
  const { success } = answerOf(reply);
  return { success, data: success ? listOf(reply.data).slice(0, count) : [] };
}

/** Several lists in one reply, which has failed when any of them couldn't be had. */
export const together = <Row>(lists: Records<Row>[]): Records<Row[]> => ({
  success: lists.every(({ success }) => success),
  data: lists.map(({ data }) => data),
});
