import { api } from "@/common";
import type { ApiResult } from "@/net/call";

/** A single chat, as its screen takes it. */
interface Conversation {
  title: string;
  convType: 1;
  /** The partner's chat account. */
  sender?: string;
}

/** Has the platform open a chat with a visitor, whom chats may not know. */
export async function openChat(chat: Parameters<typeof api.clueDetailImAddChat>[0]): Promise<ApiResult<Conversation>> {
  const { success, data, msg } = await api.clueDetailImAddChat(chat);
  if (!success) return { success, msg: msg || "获取im失败" };
  if (!data) return { success: false, msg: "获取im失败" };
  if (!data.toUserVo) return { success: false, msg: "对方信息为空" };
  const { nick: title, identifier: sender } = data.toUserVo;
  return { success: true, data: { title, convType: 1, sender } };
}
