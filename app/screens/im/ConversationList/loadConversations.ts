import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { ImPerson } from "@/native/chat/ImUpdateReply";
import type { ImConversation, ImPartner } from "@/net/records/ImConversation";
import { ImModuleClient } from "./ImModuleClient";
import { lastMessageText } from "./lastMessageText";
import { timeText } from "./timeText";

interface Listed {
  conversationId: string;
  conversationType: number;
}

/**
 * Returns a row for each conversation that has a message. Details that can't be loaded are missing in the row, and
 * `onFailure` receives the reason.
 */
export async function loadConversations(tell: (failure: string) => void): Promise<ImConversation[]> {
  const phone = new ImModuleClient(tell);
  const listed = (await phone.callForData<Listed[]>(0, () => ImModule.getConversationList())) ?? [];
  const people = listed.filter(({ conversationType }) => conversationType !== ImModule.TIM_SYSTEM);
  const rows = await Promise.all(people.map((conversation) => rowOf(conversation, phone)));
  return rows.filter((row) => row !== undefined);
}

async function rowOf({ conversationId, conversationType: type }: Listed, phone: ImModuleClient): Promise<ImConversation | undefined> {
  const isGroup = type === ImModule.TIM_GROUP;
  const [unReadNum = 0, last, partner] = await Promise.all([
    phone.call(1, () => ImModule.getUnreadNum({ conversationId, type })),
    phone.callForData<Partial<ImNativeMessage>>(2, () => ImModule.getConversationLastMsgType({ conversationId, type })),
    isGroup ? groupOf(conversationId, phone) : personOf(conversationId, phone),
  ]);
  if (last && Object.keys(last).length === 0) return undefined;
  const time = last?.timestamp;
  const subTitle = last ? lastMessageText(last, await writerOf(last, phone), isGroup) : "";
  return { conversationId, convType: type, ...partner, unReadNum, time, timeStr: timeText(time), subTitle };
}

type Partner = Pick<ImConversation, "avatarUrl"> & Omit<ImPartner, "convType">;

async function personOf(conversationId: string, phone: ImModuleClient): Promise<Partner> {
  const person = await phone.callForData<ImPerson>(4, () => ImModule.queryUserProfile({ conversationId }));
  return { title: person?.nickname || person?.identifier, avatarUrl: person?.faceURL, sender: person?.identifier };
}

async function groupOf(conversationId: string, phone: ImModuleClient): Promise<Partner> {
  const group = await phone.callForData<{ groupId: string; groupName?: string }>(5, () => ImModule.getGroupName({ conversationId }));
  return group ? { title: group.groupName || "群聊", sender: group.groupId } : {};
}

async function writerOf({ sender = "" }: Partial<ImNativeMessage>, phone: ImModuleClient): Promise<string> {
  const person = await phone.callForData<ImPerson>(6, () => ImModule.queryUserProfile({ identifier: sender }));
  return person?.nickname || person?.identifier || sender;
}
