/*
 * Tests how many of a day's new visitors count as unseen, given the stored count.
 */
import { expect, it } from "vitest";
import { global } from "@/common/global";
import { countUnseen } from "./seenNewVisitors";
import { storage } from "./storage";

it.each([
  [{ date: "2026-03-08", newAdds: 0 }, 6, 6],
  [{ date: "2026-03-08", newAdds: 5 }, 8, 3],
  [{ date: "2026-03-08", newAdds: 8 }, 5, 0],
  [{ date: "2026-03-07", newAdds: 4 }, 6, 6],
  [{ date: "2026-03-07", newAdds: 4 }, 3, 3],
  [null, 2, 2],
])("if the adviser has seen %j, of %i new visitors %i are unseen", async (seen, newAdds, unseen) => {
  await storage.save(global.STORAGE_GLOBAL_TODAYNEW_ADD, seen);
  expect(await countUnseen({ date: "2026-03-08", newAdds })).toBe(unseen);
});
