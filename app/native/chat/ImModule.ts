import { appState } from "../appState";
import { createSignal, type Signal, type Unsubscribe } from "../createSignal";
import { deviceEvents } from "../deviceEvents";
import { keyValueStore } from "../keyValueStore";
import { network } from "../network";
import { postToPlatform } from "../platform/platformStream";
import {
  BLANK_MEMORY,
  hasChanged,
  parseMemory,
  updateRequest,
  withReply,
  withoutConversation,
  markAsRead,
  markAllAsRead,
  type ImMemory,
} from "./imMemory";
import type { ImNativeMessage } from "./ImNativeMessage";
import { ImUpdateLoader } from "./ImUpdateLoader";
import { readConversations, readUpdateReply } from "./readUpdateReply";

type ImEvent = "ConversationRefresh" | "Message" | "forceOffline";

interface ConversationQuery {
  conversationId?: string;
  /** 1 for a chat with one person, 2 for a group. */
  type?: number;
}

/** The storage key of the chats, which are also shown without a network. */
const STORAGE_KEY = "im_conversations";

/** Some browsers store at most 2.5 million characters for the whole app, and the sign-in needs space, too. */
const MAX_STORED_CHARACTERS = 1_000_000;

let isSignedIn = false;
let isInBackground = appState.currentState === "background";
let memory: ImMemory = BLANK_MEMORY;

const events: Record<ImEvent, Signal<string>> = {
  ConversationRefresh: createSignal(),
  Message: createSignal(),
  forceOffline: createSignal(),
};

const emit = (event: ImEvent, json = "") => events[event].emit(json);

const updateLoader = new ImUpdateLoader(
  (signal) => postToPlatform("/push/chats", updateRequest(memory, !isInBackground), signal),
  applyReply,
);

function applyReply(reply: unknown): void {
  const update = readUpdateReply(reply);
  // Replies are ignored in the background, because an open chat would mark the new messages as read. These messages are loaded
  // again when the adviser returns.
  if (update && !isInBackground) updateMemory(withReply(memory, update), update.messages);
}

/** Stores the changed chats and calls the listeners. Reports read messages to the platform at once. */
function updateMemory(changed: ImMemory, messages: ImNativeMessage[] = []): void {
  const before = memory;
  memory = changed;
  if (memory.account) storeChats(JSON.stringify(memory));
  if (isSignedIn && Object.values(memory.read).some((lastNumber) => lastNumber > 0)) updateLoader.restart();
  // Emitted first, because an open chat then marks the messages as read. Otherwise an unread number would appear for a moment.
  if (messages.length > 0) emit("Message", JSON.stringify(messages));
  if (hasChanged(before, memory)) emit("ConversationRefresh");
}

function storeChats(text: string): void {
  // Chats that need too much space aren't stored. The next start loads them from the platform.
  if (text.length > MAX_STORED_CHARACTERS) void keyValueStore.remove(STORAGE_KEY);
  // If the phone is full, the chats are shown, but not stored.
  else keyValueStore.set(STORAGE_KEY, text).catch(() => {});
}

const reloadUpdates = () => isSignedIn && updateLoader.restart();
deviceEvents.on("PlatformConnected", reloadUpdates);
network.onReconnect(reloadUpdates);

deviceEvents.on("ConversationRefresh", (news) => {
  if (!isSignedIn || isInBackground) return;
  const { conversations } = (news ?? {}) as { conversations?: unknown };
  // Usually the event has no data, and the changes have to be loaded.
  if (!Array.isArray(conversations)) return updateLoader.load();
  updateLoader.stop();
  updateMemory({ ...memory, conversations: readConversations(conversations) });
});

deviceEvents.on("forceOffline", () => {
  if (!isSignedIn) return;
  endSession();
  emit("forceOffline");
});

function endSession(): void {
  isSignedIn = false;
  updateLoader.stop();
}

function on(event: "Message", listener: (json: string) => void): Unsubscribe;
function on(event: "ConversationRefresh" | "forceOffline", listener: () => void): Unsubscribe;
function on(event: ImEvent, listener: (json: string) => void): Unsubscribe {
  return events[event].subscribe(listener);
}

/** Returns a result as JSON. Its `code` is 0, or -1 without `Data`. */
const resultJson = (Data: unknown): string => JSON.stringify(Data === undefined ? { code: -1 } : { code: 0, Data });

const conversationOf = ({ conversationId, type }: ConversationQuery) =>
  memory.conversations.find((one) => one.conversationId === conversationId && (type ?? one.conversationType) === one.conversationType);

/** The service for instant messages. It returns the data that is stored on the phone, so it also works without a network. */
export const ImModule = {
  TIM_C2C: 1,
  TIM_GROUP: 2,
  /** Notices of the service itself. */
  TIM_SYSTEM: 3,

  /**
   * Subscribes to an event. "Message" passes a list of `ImNativeMessage` as JSON. Each message is passed once and in order, before
   * "ConversationRefresh" announces the new unread numbers. "forceOffline" means that the account has signed in on another
   * phone.
   */
  on,

  /** Does nothing, like `setUserConfig`, because the platform's chats need no settings. */
  async initSdk(_app: { sdkAppId: number }): Promise<void> {},
  async setUserConfig(_config: object): Promise<void> {},

  /** Returns JSON, whose `code` is 0 if the sign-in has succeeded. */
  async login({ identifier, userSig }: { identifier: string; userSig: string }): Promise<string> {
    endSession();
    if (!identifier || !userSig) return resultJson(undefined);
    if (identifier !== memory.account) await loadStoredChats(identifier);
    // Somebody may have signed out meanwhile.
    isSignedIn = identifier === memory.account;
    if (!isSignedIn) return resultJson(undefined);
    updateLoader.restart();
    if (memory.conversations.length > 0) emit("ConversationRefresh");
    return resultJson(null);
  },

  async logout(): Promise<void> {
    endSession();
    memory = BLANK_MEMORY;
    await keyValueStore.remove(STORAGE_KEY);
  },

  /** Returns the account, or undefined if nobody is signed in. */
  getLoginUser: async (): Promise<string | undefined> => (isSignedIn ? memory.account : undefined),

  /** Returns whether the conversations have been loaded at least once. Before that, the list may be empty although there are some. */
  knowsConversations: async (): Promise<boolean> => memory.last !== undefined || memory.conversations.length > 0,

  /** Holds back new messages until the app is in the foreground again. */
  async appEnterBackground(): Promise<void> {
    isInBackground = true;
    reloadUpdates();
  },

  async appEnterForeground(): Promise<void> {
    isInBackground = false;
    reloadUpdates();
  },

  /** `Data` is a list of `conversationId` and `conversationType`. */
  async getConversationList(): Promise<string> {
    const Data = memory.conversations.map(({ conversationId, conversationType }) => ({ conversationId, conversationType }));
    return resultJson(isSignedIn ? Data : undefined);
  },

  getUnreadNum: async (query: ConversationQuery): Promise<number> => conversationOf(query)?.unreadNum ?? 0,

  /** `Data` is an `ImNativeMessage`, or an empty record if there is none. */
  getConversationLastMsgType: async (query: ConversationQuery): Promise<string> => resultJson(conversationOf(query)?.lastMessage ?? {}),

  /** `Data` is an `ImPerson`. Either parameter may contain the account. */
  async queryUserProfile({
    conversationId,
    identifier = conversationId,
  }: {
    conversationId?: string;
    identifier?: string;
  }): Promise<string> {
    return resultJson(memory.people.find((one) => one.identifier === identifier));
  },

  /** `Data` contains `groupId` and `groupName`. */
  async getGroupName({ conversationId }: ConversationQuery): Promise<string> {
    const group = conversationOf({ conversationId, type: ImModule.TIM_GROUP });
    return resultJson(group && { groupId: group.conversationId, groupName: group.groupName });
  },

  /** Marks the conversation as read: on the phone at once, and on the platform as soon as it can be reached. */
  async setReadMessage({ conversationId }: ConversationQuery & { conversationId: string }): Promise<void> {
    updateMemory(markAsRead(memory, conversationId));
  },

  /** Removes the conversation from the phone. Unless the adviser has left the group, the next update restores it. */
  async deleteConversationType({ conversationId }: ConversationQuery & { conversationId: string; isDeleteMsg: boolean }): Promise<void> {
    updateMemory(withoutConversation(memory, conversationId));
    reloadUpdates();
  },
};

/** Loads the stored chats, unless they belong to another account. */
async function loadStoredChats(account: string): Promise<void> {
  // Chats that were opened before the first sign-in stay marked as read.
  const { read } = memory.account === undefined ? memory : BLANK_MEMORY;
  memory = { ...BLANK_MEMORY, account, read };
  const kept = parseMemory(account, await keyValueStore.get(STORAGE_KEY));
  if (kept && memory.account === account) memory = markAllAsRead(kept, memory.read);
}
