/*
 * Follows one finished poster task through calls for the advisers 101, 101 and 102.
 */
import { expect, it } from "vitest";
import { removeDataOfOthers } from "./removeDataOfOthers";
import { finishShareTask, shareTaskFlags } from "./shareTasks";

it("keeps an adviser's finished tasks at a new sign-in, and removes them when another adviser signs in", async () => {
  await removeDataOfOthers({ id: 101 });
  await finishShareTask("poster");
  // 101 is already stored as the last adviser, so this call returns before deleting anything.
  await removeDataOfOthers({ id: 101 });
  expect((await shareTaskFlags()).isSharePoster?.isFinished).toBe(true);
  await removeDataOfOthers({ id: 102 });
  expect((await shareTaskFlags()).isSharePoster).toBeNull();
});
