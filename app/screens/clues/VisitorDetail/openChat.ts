import { api } from "@/common";
import type { ApiResult } from "@/net/call";

/** The chat with one person, as the chat screen expects it. */
interface Conversation {
  title: string;
  convType: 1;
  /** The visitor's chat account. */
  sender?: string;
}

/** Creates a chat with a visitor on the platform. Fails if the visitor has no chat account. */
export async function openChat(chat: Parameters<typeof api.clueDetailImAddChat>[0]): Promise<ApiResult<Conversation>> {
  const { success, data, msg } = await api.clueDetailImAddChat(chat);
  if (!success) return { success, msg: msg || "获取im失败" };
  if (!data) return { success: false, msg: "获取im失败" };
  if (!data.toUserVo) return { success: false, msg: "对方信息为空" };
  const { nick: title, identifier: sender } = data.toUserVo;
  return { success: true, data: { title, convType: 1, sender } };
}
