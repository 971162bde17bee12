import { keyValueStore } from "../keyValueStore";

const key = "tavix.update.attempts";

/** After the first attempt the phone may only have been closed too early. */
const MOST = 2;

async function read(): Promise<Record<string, number>> {
  return JSON.parse((await keyValueStore.get(key)) ?? "{}") as Record<string, number>;
}

/** Counts how often the app has been started with a new page that didn't come up, so that a broken one is given up. */
export const startAttempts = {
  isGivenUp: async (id: string): Promise<boolean> => ((await read())[id] ?? 0) >= MOST,

  /** Whether the page is still to be tried, for the first or the second time. */
  isPending: async (id: string): Promise<boolean> => ((await read())[id] ?? MOST) < MOST,

  /** The page is to be tried from now on, also if it was given up before. */
  async reset(id: string): Promise<void> {
    await keyValueStore.set(key, JSON.stringify({ ...(await read()), [id]: 0 }));
  },

  async begin(id: string): Promise<void> {
    const attempts = await read();
    await keyValueStore.set(key, JSON.stringify({ ...attempts, [id]: (attempts[id] ?? 0) + 1 }));
  },

  /** The page has come up. */
  async succeed(id: string): Promise<void> {
    const { [id]: count, ...others } = await read();
    if (count !== undefined) await keyValueStore.set(key, JSON.stringify(others));
  },
};
