import type { ImInfo } from "@/storage/imInfoStorage";
import { changes, type Paging, returnsList, saves, v1, v2, type WithToken } from "../call";
import type { ChatMessage } from "../records/ChatMessage";
import type { ImExpert } from "../records/ImExpert";
import type { ImGroupInfo, ImGroupMember } from "../records/ImGroup";

/** The other side of a chat: one person by `toIdentifier`, or a group. */
interface Partner {
  toIdentifier?: string;
  groupId?: string;
}

interface ConversationPage extends Partner {
  fromUserId: number;
  start: number;
  limit: number;
  /** The id of the oldest message on the screen, to load the page before it. */
  id?: string;
}

interface Group {
  groupId: string;
  userId: number;
}

type Invited = { userId: number; entId: number }[];

export const im = {
  getImConfig: v2<WithToken, { enableIm?: boolean }>("im", "im.expert.config"),
  getImUserInfo: v2<{ userId: number }, ImInfo>("im", "im.tencent.query.user"),
  /** Returns the WeChat id that the adviser shows in chats. `code` 410026 means that there is none yet. */
  getWechat: v2<{ userId: number }, { wechat: string }>("im", "im.tencent.wechat.from"),
  setWechat: saves(v2<{ wechat: string; userId: number }>("im", "im.tencent.wechat.add"), "getWechat"),
  getExpertList: v2<{ currentEmployeeId: number } & Paging, { expertList?: ImExpert[]; zvExpertList?: ImExpert[] }>(
    "im",
    "im.expert.listbyrole",
  ),
  /** Returns the oldest message first. `code` 410045 means that the adviser doesn't belong to the conversation. */
  getConversationDetail: returnsList(v2<ConversationPage, ChatMessage[]>("im", "im.message.query.page")),
  /**
   * Not declared with `saves(…)`, which would wait a minute longer for the reply. In a chat, the adviser should soon see
   * that a message may be lost. If the message did arrive, it appears in the history.
   */
  sendMessage: changes(v2<Partner & { fromIdentifier: string; msgText: string }, { random: number | string }>("im", "im.message.from")),
  /** Opens or finds the chat with a clue's visitor, who may have no chat account. */
  clueDetailImAddChat: changes(
    v2<{ userId: number; wechatId: number | string }, { toUserVo?: { nick: string; identifier?: string } }>("im", "im.chat.add.clue"),
  ),
  /** `identifier` is the other person in the chat that becomes a group. */
  addChatGroup: saves(
    v2<{ userId: number; identifier?: string; groupId?: string; user: Invited }, { groupId: string; name: string }>(
      "im",
      "im.chatgroup.add",
    ),
  ),
  chatgroupInfo: v2<Group & { entId: number }, ImGroupInfo>("im", "im.chatgroup.info"),
  chatgroupMember: returnsList(v2<Group, ImGroupMember[]>("im", "im.chatgroup.list")),
  /** Removes the adviser from the group. */
  chatgroupDelete: saves(v2<Group>("im", "im.chatgroup.delete")),
  updateChatGroup: saves(v2<Group & { name: string }>("im", "im.chatgroup.update"), "chatgroupInfo"),
  inviteChatGroup: saves(v2<Group & { user: Invited }>("im", "im.chatgroup.invite"), "chatgroupMember"),
  /** `filePath` lists the addresses of the uploaded pictures. */
  report: saves(v1<{ filePath: string[]; content: string }>("/advisor/inform.json")),
};
