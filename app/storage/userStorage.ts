import { global } from "@/common/global";
import type { User } from "@/common/User";
import { storage } from "./storage";

const key = global.STORAGE_GLOBAL_CONTEXT;

/** What the phone held when it was last read or written, as text. */
let held: string | undefined;

const signOutListeners = new Set<(token: string) => void>();

/** Replaces `context` and reports the end of the last sign-in. Each sign-in has another token, even of the same adviser. */
function changeContext(user: User | null): void {
  const token = userStorage.context?.token;
  userStorage.context = user;
  if (!token || token === user?.token) return;
  for (const listener of signOutListeners) listener(token);
}

/** The signed-in adviser. */
export const userStorage = {
  /** The record that was last read or saved. */
  context: null as User | null,

  /** The same record as before, as long as nothing on the phone has changed. */
  async getUser(): Promise<User | null> {
    const stored = await storage.get<User>(key);
    const text = JSON.stringify(stored);
    if (text !== held) changeContext(stored);
    held = text;
    return userStorage.context;
  },

  /** A record without a token keeps the stored one. Without room for it nobody is signed in. */
  async saveUser(user: Omit<User, "token"> & { token?: string | null }): Promise<void> {
    const stored = user.token ? user : { ...user, token: await userStorage.getUserToken() };
    await storage.save(key, stored);
    changeContext(stored as User);
    held = JSON.stringify(stored);
  },

  /** Takes what has changed of the stored adviser. On a phone without room it holds until the app ends. */
  async changeUser(user: User): Promise<void> {
    await userStorage.saveUser(user).catch(() => void (userStorage.context = user));
  },

  async getUserToken(): Promise<string | null> {
    return (await userStorage.getUser())?.token ?? null;
  },

  async getUserAppKey(): Promise<string | null> {
    return (await userStorage.getUser())?.name1 ?? null;
  },

  async deleteUser(): Promise<void> {
    changeContext(null);
    await storage.delete(key);
  },

  /** Calls the listener with the token of each sign-in that ends, also when another tab has ended it. Returns a function that removes the listener. */
  onSignOut(listener: (token: string) => void): () => void {
    signOutListeners.add(listener);
    return () => void signOutListeners.delete(listener);
  },
};
