import { DeviceModule } from "@/native/DeviceModule";
import { keyValueStore } from "@/native/keyValueStore";

/** Each version of the native shell has its own values: what another one wrote is not seen. */
const physicalKey = (key: string) => `${DeviceModule.version}.${key}`;

/** Small values that outlive a start of the app, as JSON. */
export const storage = {
  /** Null when nothing readable is stored. The type is the caller's word: nothing checks it. */
  async get<Value>(key: string): Promise<Value | null> {
    const text = await keyValueStore.get(physicalKey(key));
    try {
      return text ? (JSON.parse(text) as Value) : null;
    } catch {
      return null;
    }
  },

  /** An absent value is not stored: the previous one stays. */
  async save(key: string, value: unknown): Promise<void> {
    const text = JSON.stringify(value) as string | undefined;
    if (text !== undefined) await keyValueStore.set(physicalKey(key), text);
  },

  /** For what the app can do without: a phone that has no room loses the copy, and nothing else fails. */
  async trySave(key: string, value: unknown): Promise<void> {
    await storage.save(key, value).catch(() => {});
  },

  async delete(key: string): Promise<void> {
    await keyValueStore.remove(physicalKey(key));
  },

  /** Deletes all values whose keys begin with the prefix, except the one with this key. */
  async deleteOthers(key: string, prefix: string): Promise<void> {
    const others = (await keyValueStore.keys()).filter((other) => other.startsWith(physicalKey(prefix)) && other !== physicalKey(key));
    await Promise.all(others.map(keyValueStore.remove));
  },
};
