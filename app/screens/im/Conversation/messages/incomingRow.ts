import type { User } from "@/common/User";
import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { ImPerson } from "@/native/chat/ImNews";
import type { ImPartner } from "@/net/records/ImConversation";
import { isNotice } from "../../parts/isNotice";
import type { ChatRow } from "./chatRows";
import { customId } from "./customId";

/** The chat service itself. */
const SERVICE = "@TIM#SYSTEM";

/** A group's own news, such as who came, also come as a notice to read. Of a withdrawn message nothing is left. */
export function isShownIn({ sender }: ImPartner, { conversationId, conversationType, msg }: ImNativeMessage): boolean {
  const [element] = msg;
  const isTip = conversationType === ImModule.TIM_GROUP && element?.type === "GroupTips";
  return conversationId === sender && element !== undefined && !isTip;
}

/** A message from outside as the chat shows it. */
export async function incomingRow({ msg, sender, tMsgId, isSelf, timestamp }: ImNativeMessage, user: User): Promise<ChatRow> {
  const [element] = msg;
  return {
    id: customId(),
    systemNotify: sender === SERVICE || isNotice(tMsgId) ? "system" : "normal",
    msgText: element?.content || element?.data || "",
    createTime: timestamp,
    random: tMsgId,
    ...(isSelf && { fromUserId: user.id }),
    ...(sender !== SERVICE && (await writerOf(sender))),
  };
}

async function writerOf(conversationId: string): Promise<Pick<ChatRow, "fromNick" | "fromImage">> {
  try {
    const { code, Data } = JSON.parse(await ImModule.queryUserProfile({ conversationId })) as { code: number; Data: ImPerson };
    return code === 0 ? { fromNick: Data.nickname || Data.identifier, fromImage: Data.faceURL } : {};
  } catch {
    return {};
  }
}
