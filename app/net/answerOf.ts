import type { ApiResult, InsuranceReply, LeadsReply } from "./call";

/** What any call of the catalogue answers. */
export type AnyReply = ApiResult | LeadsReply | InsuranceReply;

/** What a reply brings: under `param` from the marketing service, under `data` from the others. */
export type Brought<Reply> = Reply extends { param?: infer Param } ? Param : Reply extends { data?: infer Data } ? Data : unknown;

/** Reads the replies of all services in one way. */
export function answerOf<Reply extends AnyReply>(reply: Reply): ApiResult<NonNullable<Brought<Reply>>> {
  const { success, code, msg, statusCode, errorMsg, ...others } = reply as ApiResult & LeadsReply & InsuranceReply;
  const isDone = statusCode === undefined ? (success ?? code === 0) : statusCode === 0;
  return { ...others, success: isDone, code, msg: msg ?? errorMsg, data: (others.param ?? others.data) as NonNullable<Brought<Reply>> };
}
