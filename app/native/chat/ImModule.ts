import { appState } from "../appState";
import { deviceEvents } from "../deviceEvents";
import { keyValueStore } from "../keyValueStore";
import { network } from "../network";
import { askPlatform } from "../platform/platformStream";
import {
  BLANK_MEMORY,
  hasNews,
  memoryOfText,
  questionOf,
  withAnswer,
  withoutConversation,
  withReading,
  withReadings,
  type ImMemory,
} from "./imMemory";
import type { ImNativeMessage } from "./ImNativeMessage";
import { ImUpdateLoader } from "./ImUpdateLoader";
import { readConversations, readImAnswer } from "./readImAnswer";

type ImEvent = "ConversationRefresh" | "Message" | "forceOffline";

interface OfConversation {
  conversationId?: string;
  /** 1 with one person, 2 with a group. */
  type?: number;
}

/** What the phone keeps of the chats, so that they show without a network. */
const KEPT = "im_conversations";

/** Some browsers store no more than 2.5 million characters for the whole app, and the sign-in needs room, too. */
const MAX_STORED_CHARACTERS = 1_000_000;

let isSignedIn = false;
let isInBackground = appState.currentState === "background";
let memory: ImMemory = BLANK_MEMORY;

const listeners: Record<ImEvent, Set<(json: string) => void>> = {
  ConversationRefresh: new Set(),
  Message: new Set(),
  forceOffline: new Set(),
};

function tell(event: ImEvent, json = ""): void {
  for (const listener of listeners[event]) listener(json);
}

const questions = new ImUpdateLoader((signal) => askPlatform("/push/chats", questionOf(memory, !isInBackground), signal), takeAnswer);

function takeAnswer(reply: unknown): void {
  const answer = readImAnswer(reply);
  // What comes in a pocket would count as read. It is asked for again when the adviser is back.
  if (answer && !isInBackground) remember(withAnswer(memory, answer), answer.messages);
}

/** Keeps what has changed and passes it on. The platform hears at once what has been read. */
function remember(changed: ImMemory, messages: ImNativeMessage[] = []): void {
  const before = memory;
  memory = changed;
  if (memory.account) storeChats(JSON.stringify(memory));
  if (isSignedIn && Object.values(memory.read).some((lastNumber) => lastNumber > 0)) questions.restart();
  // Reading on arrival comes before the count, so that no number flashes up in an open chat.
  if (messages.length > 0) tell("Message", JSON.stringify(messages));
  if (hasNews(before, memory)) tell("ConversationRefresh");
}

function storeChats(text: string): void {
  // The next start then loads the chats from the platform.
  if (text.length > MAX_STORED_CHARACTERS) void keyValueStore.remove(KEPT);
  // A phone without room shows the chats all the same.
  else keyValueStore.set(KEPT, text).catch(() => {});
}

const askAnew = () => isSignedIn && questions.restart();
deviceEvents.on("PlatformConnected", askAnew);
network.onReconnect(askAnew);

deviceEvents.on("ConversationRefresh", (news) => {
  if (!isSignedIn || isInBackground) return;
  const { conversations } = (news ?? {}) as { conversations?: unknown };
  // As a rule it only says that there is news.
  if (!Array.isArray(conversations)) return questions.ask();
  questions.stop();
  remember({ ...memory, conversations: readConversations(conversations) });
});

deviceEvents.on("forceOffline", () => {
  if (!isSignedIn) return;
  leave();
  tell("forceOffline");
});

function leave(): void {
  isSignedIn = false;
  questions.stop();
}

/** Answers how to stop. */
function on(event: "Message", listener: (json: string) => void): () => void;
function on(event: "ConversationRefresh" | "forceOffline", listener: () => void): () => void;
function on(event: ImEvent, listener: (json: string) => void): () => void {
  const subscription = (json: string) => listener(json);
  listeners[event].add(subscription);
  return () => listeners[event].delete(subscription);
}

/** JSON text whose `code` is 0 where there is an answer, its `Data`. */
const answer = (Data: unknown): string => JSON.stringify(Data === undefined ? { code: -1 } : { code: 0, Data });

const conversationOf = ({ conversationId, type }: OfConversation) =>
  memory.conversations.find((one) => one.conversationId === conversationId && (type ?? one.conversationType) === one.conversationType);

/** The instant messages: who is signed in to them, what the phone knows of the chats, and what changes. It answers without the network. */
export const ImModule = {
  TIM_C2C: 1,
  TIM_GROUP: 2,
  /** What the service itself tells the adviser. */
  TIM_SYSTEM: 3,

  /**
   * "Message" brings the JSON text of a list of `ImNativeMessage`, each message once and in order, before the
   * "ConversationRefresh" that counts them. "forceOffline": the account has signed in on another phone.
   */
  on,

  /** The service's own settings; none is needed here. */
  async initSdk(_app: { sdkAppId: number }): Promise<void> {},
  async setUserConfig(_config: object): Promise<void> {},

  /** Answers JSON text, whose `code` is 0 once signed in. */
  async login({ identifier, userSig }: { identifier: string; userSig: string }): Promise<string> {
    leave();
    if (!identifier || !userSig) return answer(undefined);
    if (identifier !== memory.account) await recall(identifier);
    // Somebody may have signed out meanwhile.
    isSignedIn = identifier === memory.account;
    if (!isSignedIn) return answer(undefined);
    questions.restart();
    if (memory.conversations.length > 0) tell("ConversationRefresh");
    return answer(null);
  },

  async logout(): Promise<void> {
    leave();
    memory = BLANK_MEMORY;
    await keyValueStore.remove(KEPT);
  },

  /** The account, while signed in. */
  getLoginUser: async (): Promise<string | undefined> => (isSignedIn ? memory.account : undefined),

  /** Whether the platform has ever told this phone of the account's conversations. Until then none doesn't mean that there are none. */
  knowsConversations: async (): Promise<boolean> => memory.last !== undefined || memory.conversations.length > 0,

  /** Holds back whatever comes until the app is in front again. */
  async appEnterBackground(): Promise<void> {
    isInBackground = true;
    askAnew();
  },

  async appEnterForeground(): Promise<void> {
    isInBackground = false;
    askAnew();
  },

  /** `Data`: their `conversationId` and `conversationType`. */
  async getConversationList(): Promise<string> {
    const Data = memory.conversations.map(({ conversationId, conversationType }) => ({ conversationId, conversationType }));
    return answer(isSignedIn ? Data : undefined);
  },

  getUnreadNum: async (asked: OfConversation): Promise<number> => conversationOf(asked)?.unreadNum ?? 0,

  /** `Data`: an `ImNativeMessage`, or an empty record when there is none. */
  getConversationLastMsgType: async (asked: OfConversation): Promise<string> => answer(conversationOf(asked)?.lastMessage ?? {}),

  /** `Data`: an `ImPerson`, by their account under either name. */
  async queryUserProfile({
    conversationId,
    identifier = conversationId,
  }: {
    conversationId?: string;
    identifier?: string;
  }): Promise<string> {
    return answer(memory.people.find((one) => one.identifier === identifier));
  },

  /** `Data`: `groupId` and `groupName`. */
  async getGroupName({ conversationId }: OfConversation): Promise<string> {
    const group = conversationOf({ conversationId, type: ImModule.TIM_GROUP });
    return answer(group && { groupId: group.conversationId, groupName: group.groupName });
  },

  /** Its unread number drops to 0, here at once and on the platform as soon as that can be reached. */
  async setReadMessage({ conversationId }: OfConversation & { conversationId: string }): Promise<void> {
    remember(withReading(memory, conversationId));
  },

  /** The conversation leaves the phone. */
  async deleteConversationType({ conversationId }: OfConversation & { conversationId: string; isDeleteMsg: boolean }): Promise<void> {
    remember(withoutConversation(memory, conversationId));
    askAnew();
  },
};

/** What the phone has kept for this account. Nobody ever sees another's. */
async function recall(account: string): Promise<void> {
  // A chat may have been opened, and read, before the first sign-in.
  const { read } = memory.account === undefined ? memory : BLANK_MEMORY;
  memory = { ...BLANK_MEMORY, account, read };
  const kept = memoryOfText(account, await keyValueStore.get(KEPT));
  if (kept && memory.account === account) memory = withReadings(kept, memory.read);
}
