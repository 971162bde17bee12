import { answerOf, type AnyReply } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { DataOf } from "@/net/Query";

/**
 * Reads what a card shows from a reply. If a successful one doesn't contain it, the reply counts as refused: the card keeps
 * its last data, and no automatic retry follows.
 */
export function readReply<Reply extends AnyReply, Data>(
  reply: Reply,
  read: (data: DataOf<Reply> | undefined) => Data | undefined,
): ApiResult<Data> {
  const { data, ...answer } = answerOf<Reply>(reply);
  if (!answer.success) return answer;
  const found = read(data);
  return found === undefined ? { ...answer, success: false, code: answer.code ?? 0, msg: undefined } : { ...answer, data: found };
}
