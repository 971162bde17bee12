import { expect, it } from "vitest";
import { global, storage } from "@/common";
import { storeIntroduction } from "./storeIntroduction";

it("keeps no other enterprise's introduction if the adviser's own has none", async () => {
  const stored = () => storage.get(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  expect(await storeIntroduction({ id: 101, enterpriseIntruduction: "<p>天维财富</p>" })).toEqual({ id: 101 });
  expect(await stored()).toBe("<p>天维财富</p>");
  await storeIntroduction({ id: 102 });
  expect(await stored()).toBeNull();
});
