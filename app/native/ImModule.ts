import { deviceEvents } from "./deviceEvents";

type ImEvent = "ConversationRefresh" | "forceOffline";

let isStarted = false;
let isSignedIn = false;
let isInBackground = false;
let hasMissedRefresh = false;

const listeners: Record<ImEvent, Set<() => void>> = { ConversationRefresh: new Set(), forceOffline: new Set() };

function tell(event: ImEvent): void {
  for (const listener of listeners[event]) listener();
}

deviceEvents.on("ConversationRefresh", () => {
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

  /** Answers JSON text, whose `code` is 0 once signed in. */
  async login({ identifier, userSig }: { identifier: string; userSig: string }): Promise<string> {
    isSignedIn = Boolean(isStarted && identifier && userSig);
    return JSON.stringify({ code: isSignedIn ? 0 : -1 });
  },

  async logout(): Promise<void> {
    isSignedIn = false;
    hasMissedRefresh = false;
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
