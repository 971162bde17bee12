/** Stores texts permanently in the browser. */
export const keyValueStore = {
  async get(key: string): Promise<string | null> {
    try {
      return localStorage.getItem(key);
    } catch {
      // The browser stores nothing for this page.
      return null;
    }
  },

  /** Rejects if the storage is full or disabled. The previous value is kept. */
  async set(key: string, text: string): Promise<void> {
    try {
      localStorage.setItem(key, text);
    } catch (cause) {
      throw new Error("手机存储空间不足或已被禁用，内容未能保存", { cause });
    }
  },

  async remove(key: string): Promise<void> {
    try {
      localStorage.removeItem(key);
    } catch {
      // There is nothing to remove.
    }
  },

  async keys(): Promise<string[]> {
    try {
      return Object.keys(localStorage);
    } catch {
      return [];
    }
  },

  /** Calls the listener when another tab of the browser has changed or removed a text. */
  onChangedElsewhere(listener: (key: string, before: string | null, after: string | null) => void): void {
    window.addEventListener("storage", ({ key, oldValue, newValue }) => key && listener(key, oldValue, newValue));
  },
};
