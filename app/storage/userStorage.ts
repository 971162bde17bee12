import { global } from "@/common/global";
import type { User } from "@/common/User";
import { createSignal } from "@/native/createSignal";
import { storage } from "./storage";

const key = global.STORAGE_GLOBAL_CONTEXT;

/** The JSON of the stored record when it was last read or written. */
let storedText: string | undefined;

const signOut = createSignal<string>();

/**
 * Replaces `context`, and notifies listeners if a sign-in has ended. Each sign-in has a new token, even for the same
 * adviser.
 */
function changeContext(user: User | null): void {
  const token = userStorage.context?.token;
  userStorage.context = user;
  if (!token || token === user?.token) return;
  signOut.emit(token);
}

/** The stored record of the signed-in adviser. */
export const userStorage = {
  /** The record that was last read or saved. */
  context: null as User | null,

  /** Returns the same object as before, unless the stored record has changed. */
  async getUser(): Promise<User | null> {
    const stored = await storage.get<User>(key);
    const text = JSON.stringify(stored);
    if (text !== storedText) changeContext(stored);
    storedText = text;
    return userStorage.context;
  },

  /** If the record has no token, the stored one stays. Rejects if the phone's storage is full. */
  async saveUser(user: Omit<User, "token"> & { token?: string | null }): Promise<void> {
    const stored = user.token ? user : { ...user, token: await userStorage.getUserToken() };
    await storage.save(key, stored);
    changeContext(stored as User);
    storedText = JSON.stringify(stored);
  },

  /** Stores changes of the signed-in adviser's record. If the phone's storage is full, they last until the app is closed. */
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

  /** Calls the listener with the token of each sign-in that ends, also when another tab has ended it. */
  onSignOut: signOut.subscribe,
};
