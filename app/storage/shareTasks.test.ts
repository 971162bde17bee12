import { expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import { finishShareTask } from "./shareTasks";
import { storage } from "./storage";

it("notifies listeners after a finished task has been stored", async () => {
  const listener = vi.fn<() => Promise<unknown>>(() => storage.get("kro.global.isshareposter"));
  GlobalNotification.addInsuranceHelperListeners(listener);
  await finishShareTask("poster");
  expect(await listener.mock.results[0]!.value).toEqual({ isFinished: true, finishedTime: expect.stringMatching(/^\d{4}-.*Z$/) });
  expect(await storage.get("kro.global.isshareinfo")).toBeNull();
});
