import { listOf } from "@/common/listOf";
import { answerOf, type AnyReply } from "@/net/answerOf";

/** The first records that a reply brings; none when the call has failed. */
export const recordsOf = <Row>(reply: AnyReply & { data?: Row[] }, count: number): Row[] =>
  answerOf(reply).success ? listOf(reply.data).slice(0, count) : [];
