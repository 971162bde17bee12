/*
 * Tests that finished share tasks are stored before listeners hear of them, and separately for
 * each adviser.
 */
import { expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import { signIn } from "@tests/support/screens";
import { finishShareTask, shareTaskFlags } from "./shareTasks";

it("notifies listeners after a finished task has been stored", async () => {
  // The listener reads the flags at the moment it is called. If the notification came before the
  // save had ended, `isSharePoster` could still be null in its result.
  const listener = vi.fn<() => Promise<unknown>>(shareTaskFlags);
  GlobalNotification.addInsuranceHelperListeners(listener);
  await finishShareTask("poster");
  expect(await listener.mock.results[0]!.value).toEqual({
    isSharePoster: { isFinished: true, finishedTime: expect.stringMatching(/^\d{4}-.*Z$/) },
    isShareInfo: null,
    isShareWxCircleHelper: null,
  });
});

it("keeps the finished tasks of each adviser who uses the phone", async () => {
  await signIn();
  await finishShareTask("poster");
  await signIn({ id: 102 });
  expect((await shareTaskFlags()).isSharePoster).toBeNull();
  await signIn();
  expect((await shareTaskFlags()).isSharePoster).not.toBeNull();
});
