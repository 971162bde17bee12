/*
 * Builds the rows of the conversation list from several requests to the chat module. The list
 * comes first, then each conversation loads its details in parallel with the others. All requests
 * go through one `ImModuleClient`, so a failure costs only its own detail. The rows keep the order
 * of the list, and the caller sorts them.
 */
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
export async function loadConversations(onFailure: (failure: string) => void): Promise<ImConversation[]> {
  const client = new ImModuleClient(onFailure);
  // If the list itself fails, the result is empty, just as if there were no conversations.
  const listed = (await client.callForData<Listed[]>(0, () => ImModule.getConversationList())) ?? [];
  const people = listed.filter(({ conversationType }) => conversationType !== ImModule.TIM_SYSTEM);
  const rows = await Promise.all(people.map((conversation) => rowOf(conversation, client)));
  return rows.filter((row) => row !== undefined);
}

/**
 * The numbers passed to the client tell the requests apart in the failure texts, such as "2:" and
 * the reason for the last message.
 */
async function rowOf({ conversationId, conversationType: type }: Listed, client: ImModuleClient): Promise<ImConversation | undefined> {
  const isGroup = type === ImModule.TIM_GROUP;
  const [unReadNum = 0, last, partner] = await Promise.all([
    client.call(1, () => ImModule.getUnreadNum({ conversationId, type })),
    client.callForData<Partial<ImNativeMessage>>(2, () => ImModule.getConversationLastMsgType({ conversationId, type })),
    isGroup ? groupOf(conversationId, client) : personOf(conversationId, client),
  ]);
  // An empty object means that there is no message, so the row is dropped. After a failure `last`
  // is undefined, and the row stays without time and text.
  if (last && Object.keys(last).length === 0) return undefined;
  const time = last?.timestamp;
  // Needs the sender from the last message, so this request can't join the three above.
  const subTitle = last ? lastMessageText(last, await writerOf(last, client), isGroup) : "";
  return { conversationId, convType: type, ...partner, unReadNum, time, timeStr: timeText(time), subTitle };
}

type Partner = Pick<ImConversation, "avatarUrl"> & Omit<ImPartner, "convType">;

async function personOf(conversationId: string, client: ImModuleClient): Promise<Partner> {
  const person = await client.callForData<ImPerson>(4, () => ImModule.queryUserProfile({ conversationId }));
  return { title: person?.nickname || person?.identifier, avatarUrl: person?.faceURL, sender: person?.identifier };
}

async function groupOf(conversationId: string, client: ImModuleClient): Promise<Partner> {
  const group = await client.callForData<{ groupId: string; groupName?: string }>(5, () => ImModule.getGroupName({ conversationId }));
  // A group without a name gets a general title. After a failure both fields are missing, so the
  // row can't open a chat.
  return group ? { title: group.groupName || "群聊", sender: group.groupId } : {};
}

/**
 * Falls back from the nickname to the profile's id, then to the id in the message.
 */
async function writerOf({ sender = "" }: Partial<ImNativeMessage>, client: ImModuleClient): Promise<string> {
  const person = await client.callForData<ImPerson>(6, () => ImModule.queryUserProfile({ identifier: sender }));
  return person?.nickname || person?.identifier || sender;
}
