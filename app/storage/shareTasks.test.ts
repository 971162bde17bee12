import { expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import { finishShareTask } from "./shareTasks";
import { storage } from "./storage";

it("tells of a finished task once it is stored", async () => {
  const told = vi.fn<() => Promise<unknown>>(() => storage.get("kro.global.isshareposter"));
  GlobalNotification.addInsuranceHelperListeners(told);
  await finishShareTask("poster");
  expect(await told.mock.results[0]!.value).toEqual({ isFinished: true, finishedTime: expect.stringMatching(/^\d{4}-.*Z$/) });
  expect(await storage.get("kro.global.isshareinfo")).toBeNull();
});
