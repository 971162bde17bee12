import type { ApiResult, InsuranceReply, LeadsReply } from "./call";

/** What any call of the catalogue answers. */
export type AnyReply = ApiResult | LeadsReply | InsuranceReply;

/** What a reply brings: under `param` from the marketing service, under `data` from the others. */
export type ReplyData<Reply> = Reply extends { param?: infer Param } ? Param : Reply extends { data?: infer Data } ? Data : unknown;

/** Reads the replies of all services in one way, also one that has been read so before. */
export function normalizeReply<Reply extends AnyReply>(reply: Reply): ApiResult<NonNullable<ReplyData<Reply>>> {
  const { success, code, msg, statusCode, errorMsg, param, data, ...others } = reply as ApiResult & LeadsReply & InsuranceReply;
  const isDone = statusCode === undefined ? (success ?? code === 0) : statusCode === 0;
  return {
    ...others,
    success: isDone,
    code: code ?? statusCode,
    msg: msg ?? errorMsg,
    data: (param ?? data) as NonNullable<ReplyData<Reply>>,
  };
}

/** Whatever the platform answers has a code. Without one the line was bad: nobody knows, and `msg` says so. */
export const isUnanswered = ({ success, code }: Pick<LeadsReply, "success" | "code">): boolean => !success && code === undefined;
