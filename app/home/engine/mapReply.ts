import type { ApiResult } from "@/net/call";
import { normalizeReply, type AnyReply } from "@/net/normalizeReply";
import type { DataOf } from "@/net/Query";
import { refusedReply } from "@/net/refusedReply";

/**
 * Converts the data of a reply with `read`. If `read` returns undefined, the reply counts as refused: the card keeps its
 * last data, and there is no automatic retry.
 */
export function mapReply<Reply extends AnyReply, Data>(
  reply: Reply,
  read: (data: DataOf<Reply> | undefined) => Data | undefined,
): ApiResult<Data> {
  const { data, ...answer } = normalizeReply<Reply>(reply);
  if (!answer.success) return answer;
  const found = read(data);
  return found === undefined ? refusedReply() : { ...answer, data: found };
}
