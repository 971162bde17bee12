import { global } from "@/common/global";
import { chinaDay } from "@/common/serverTime";
import { storage } from "./storage";

/** How many visitors were new on a day ("YYYY-MM-DD"). */
export interface NewVisitorCount {
  date: string;
  newAdds: number;
}

const key = global.STORAGE_GLOBAL_TODAYNEW_ADD;

export const newToday = (newAdds: number): NewVisitorCount => ({ date: chinaDay(), newAdds });

/** Remembers that the adviser has been shown these. */
export const saveSeenNewVisitors = (count: NewVisitorCount) => storage.trySave(key, count);

/** The next adviser hasn't been shown any. */
export const forgetSeenNewVisitors = () => saveSeenNewVisitors(newToday(0));

/** How many of these the adviser hasn't been shown yet. */
export async function countUnseen({ date, newAdds }: NewVisitorCount): Promise<number> {
  const seen = await storage.get<NewVisitorCount>(key);
  return Math.max(0, newAdds - (seen?.date === date ? seen.newAdds : 0));
}
