import { global } from "@/common/global";
import type { User } from "@/common/User";
import { storage } from "./storage";

const key = global.STORAGE_GLOBAL_CONTEXT;

/** The signed-in adviser. */
export const userStorage = {
  /** The record that was last read or saved. */
  context: null as User | null,

  /** The same record as before, as long as nothing in it has changed. */
  async getUser(): Promise<User | null> {
    const stored = await storage.get<User>(key);
    if (JSON.stringify(stored) !== JSON.stringify(userStorage.context)) userStorage.context = stored;
    return userStorage.context;
  },

  /** A record without a token keeps the stored one. */
  async saveUser(user: Omit<User, "token"> & { token?: string | null }): Promise<void> {
    const stored = user.token ? user : { ...user, token: await userStorage.getUserToken() };
    userStorage.context = stored as User;
    await storage.save(key, stored);
  },

  async getUserToken(): Promise<string | null> {
    return (await userStorage.getUser())?.token ?? null;
  },

  async getUserAppKey(): Promise<string | null> {
    return (await userStorage.getUser())?.name1 ?? null;
  },

  async deleteUser(): Promise<void> {
    userStorage.context = null;
    await storage.delete(key);
  },
};
