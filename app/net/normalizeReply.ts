import type { ApiResult, InsuranceReply, LeadsReply } from "./call";

/** The reply of any call in the catalogue. */
export type AnyReply = ApiResult | LeadsReply | InsuranceReply;

/** The data of a reply: `param` for the marketing service, `data` for the others. */
export type ReplyData<Reply> = Reply extends { param?: infer Param } ? Param : Reply extends { data?: infer Data } ? Data : unknown;

/** Converts the replies of all services to the same form. A converted reply stays as it is. */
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

/** True if a request has failed without a reply from the platform. When the platform refuses a request, its reply has a code. */
export const isReplyLost = ({ success, code }: Pick<LeadsReply, "success" | "code">): boolean => !success && code === undefined;
