import type { User } from "@/common/User";
import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { ImPerson } from "@/native/chat/ImUpdateReply";
import type { ImPartner } from "@/net/records/ImConversation";
import { isNotice } from "../../parts/isNotice";
import { parseImReply } from "../../parts/parseImReply";
import type { ChatRow } from "./chatRows";
import { customId } from "./customId";

/** The sender of the chat service's own messages. */
const SERVICE = "@TIM#SYSTEM";

/** Returns whether a received message is shown in the chat with this partner. Withdrawn messages have no content and aren't shown. */
export function isShownIn({ sender: chatId }: ImPartner, { conversationId, conversationType, msg }: ImNativeMessage): boolean {
  const [element] = msg;
  if (!element) return false;
  // A system message is sent only to the adviser, but may be about a group.
  if (conversationType === ImModule.TIM_SYSTEM) return element.groupId === chatId;
  // Tips about events in a group, such as a new member, aren't shown, because the platform also sends a notice with a readable text.
  const isTip = conversationType === ImModule.TIM_GROUP && element.type === "GroupTips";
  return conversationId === chatId && !isTip;
}

/** Converts a received message into a row of the chat. */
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
  const person = parseImReply<ImPerson>(await ImModule.queryUserProfile({ conversationId }).catch(() => undefined));
  return person ? { fromNick: person.nickname || person.identifier, fromImage: person.faceURL } : {};
}
