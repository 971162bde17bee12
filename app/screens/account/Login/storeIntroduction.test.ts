import { expect, it } from "vitest";
import { global, storage } from "@/common";
import { storeIntroduction } from "./storeIntroduction";

it("deletes the previous enterprise's introduction if the new one has none", async () => {
  const stored = () => storage.get(global.STORAGE_GLOBAL_ENTERPRISE_INTRODUCTION);
  expect(await storeIntroduction({ id: 101, enterpriseIntruduction: "<p>天维财富</p>" })).toEqual({ id: 101 });
  expect(await stored()).toBe("<p>天维财富</p>");
  await storeIntroduction({ id: 102 });
  expect(await stored()).toBeNull();
});
