import { global } from "@/common/global";
import { chinaDay } from "@/common/serverTime";
import { storage } from "./storage";

/** The number of new visitors on a day ("YYYY-MM-DD"). */
export interface NewVisitorCount {
  date: string;
  newAdds: number;
}

const key = global.STORAGE_GLOBAL_TODAYNEW_ADD;

export const newToday = (newAdds: number): NewVisitorCount => ({ date: chinaDay(), newAdds });

/** Stores that the adviser has seen these visitors. */
export const saveSeenNewVisitors = (count: NewVisitorCount) => storage.trySave(key, count);

/** Call this at each sign-in and sign-out, because the next adviser hasn't seen any visitors yet. */
export const resetSeenNewVisitors = () => saveSeenNewVisitors(newToday(0));

/** Returns how many of these visitors the adviser hasn't seen yet. */
export async function countUnseen({ date, newAdds }: NewVisitorCount): Promise<number> {
  const seen = await storage.get<NewVisitorCount>(key);
  return Math.max(0, newAdds - (seen?.date === date ? seen.newAdds : 0));
}
