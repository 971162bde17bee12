import { DeviceModule } from "@/native/DeviceModule";
import { keyValueStore } from "@/native/keyValueStore";

/** Returns the key under which a value is stored. It contains the app's version, so each version reads only its own values. */
export const physicalKey = (key: string) => `${DeviceModule.version}.${key}`;

/** Stores small values as JSON. They stay when the app is closed. */
export const storage = {
  /** Returns null if no readable value is stored. The type isn't checked. */
  async get<Value>(key: string): Promise<Value | null> {
    const text = await keyValueStore.get(physicalKey(key));
    try {
      return text ? (JSON.parse(text) as Value) : null;
    } catch {
      return null;
    }
  },

  /** If the value is undefined, the previous one stays. */
  async save(key: string, value: unknown): Promise<void> {
    const text = JSON.stringify(value) as string | undefined;
    if (text !== undefined) await keyValueStore.set(physicalKey(key), text);
  },

  /** Saves a value that the app can do without. Ignores errors, such as a full storage. */
  async trySave(key: string, value: unknown): Promise<void> {
    await storage.save(key, value).catch(() => {});
  },

  async delete(key: string): Promise<void> {
    await keyValueStore.remove(physicalKey(key));
  },

  /** Deletes all values whose keys begin with `prefix`, except the value of `key`. */
  async deleteOthers(key: string, prefix: string): Promise<void> {
    const others = (await keyValueStore.keys()).filter((other) => other.startsWith(physicalKey(prefix)) && other !== physicalKey(key));
    await Promise.all(others.map(keyValueStore.remove));
  },
};
