import { keyValueStore } from "../keyValueStore";

const key = "tavix.update.attempts";

/** More than one, because the adviser may have closed the app before it had started. */
const MAX_ATTEMPTS = 2;

async function read(): Promise<Record<string, number>> {
  return JSON.parse((await keyValueStore.get(key)) ?? "{}") as Record<string, number>;
}

/** Counts the starts with a new page until one succeeds, so that a broken page isn't tried forever. */
export const startAttempts = {
  isGivenUp: async (id: string): Promise<boolean> => ((await read())[id] ?? 0) >= MAX_ATTEMPTS,

  /** Returns whether the page waits for its first or second attempt. False for a page that isn't counted. */
  isPending: async (id: string): Promise<boolean> => ((await read())[id] ?? MAX_ATTEMPTS) < MAX_ATTEMPTS,

  /** Makes the page pending, even if it was given up before. */
  async reset(id: string): Promise<void> {
    await keyValueStore.set(key, JSON.stringify({ ...(await read()), [id]: 0 }));
  },

  async increment(id: string): Promise<void> {
    const attempts = await read();
    await keyValueStore.set(key, JSON.stringify({ ...attempts, [id]: (attempts[id] ?? 0) + 1 }));
  },

  /** Call it when the page has started. */
  async succeed(id: string): Promise<void> {
    const { [id]: count, ...others } = await read();
    if (count !== undefined) await keyValueStore.set(key, JSON.stringify(others));
  },
};
