import { deviceEvents } from "./deviceEvents";

type ImEvent = "ConversationRefresh" | "forceOffline";

interface Conversation {
  conversationId: string;
  /** 1 with one person, 2 with a group. */
  conversationType: number;
  unreadNum: number;
}

let isStarted = false;
let isSignedIn = false;
let isInBackground = false;
let hasMissedRefresh = false;
let conversations: Conversation[] = [];
/** Whose they are. */
let account: string | undefined;

const listeners: Record<ImEvent, Set<() => void>> = { ConversationRefresh: new Set(), forceOffline: new Set() };

function tell(event: ImEvent): void {
  for (const listener of listeners[event]) listener();
}

function isConversation(value: unknown): value is Conversation {
  const { conversationId, conversationType, unreadNum } = (value ?? {}) as Record<string, unknown>;
  return typeof conversationId === "string" && typeof conversationType === "number" && typeof unreadNum === "number";
}

deviceEvents.on("ConversationRefresh", (news) => {
  const told = (news as { conversations?: unknown } | undefined)?.conversations;
  if (isSignedIn && Array.isArray(told)) conversations = told.filter(isConversation);
  if (isSignedIn && isInBackground) hasMissedRefresh = true;
  else if (isSignedIn) tell("ConversationRefresh");
});

deviceEvents.on("forceOffline", () => {
  if (!isSignedIn) return;
  isSignedIn = false;
  tell("forceOffline");
});

/** The instant messages: who is signed in to them, and what changes. */
export const ImModule = {
  async initSdk({ sdkAppId }: { sdkAppId: number }): Promise<void> {
    isStarted = Number.isInteger(sdkAppId);
  },

  /** The service's own settings; none is needed here. */
  async setUserConfig(_config: object): Promise<void> {},

  /** Answers JSON text, whose `code` is 0 once signed in. */
  async login({ identifier, userSig }: { identifier: string; userSig: string }): Promise<string> {
    if (identifier !== account) conversations = [];
    account = identifier;
    isSignedIn = Boolean(isStarted && identifier && userSig);
    return JSON.stringify({ code: isSignedIn ? 0 : -1 });
  },

  async logout(): Promise<void> {
    isSignedIn = false;
    hasMissedRefresh = false;
    conversations = [];
  },

  /** Answers JSON text with `code`, 0 while signed in, and `Data`. */
  async getConversationList(): Promise<string> {
    const Data = conversations.map(({ conversationId, conversationType }) => ({ conversationId, conversationType }));
    return JSON.stringify(isSignedIn ? { code: 0, Data } : { code: -1 });
  },

  async getUnreadNum({ conversationId, type }: { conversationId?: string; type?: number }): Promise<number> {
    const asked = conversations.find((one) => one.conversationId === conversationId && one.conversationType === type);
    return asked?.unreadNum ?? 0;
  },

  /** Holds changes back until the app is in front again. */
  async appEnterBackground(): Promise<void> {
    isInBackground = true;
  },

  async appEnterForeground(): Promise<void> {
    isInBackground = false;
    if (hasMissedRefresh) tell("ConversationRefresh");
    hasMissedRefresh = false;
  },

  /** Answers how to stop. */
  on(event: ImEvent, listener: () => void): () => void {
    const subscription = () => listener();
    listeners[event].add(subscription);
    return () => listeners[event].delete(subscription);
  },
};
