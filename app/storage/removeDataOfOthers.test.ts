import { expect, it } from "vitest";
import { removeDataOfOthers } from "./removeDataOfOthers";
import { finishShareTask, shareTaskFlags } from "./shareTasks";

it("shows an adviser their own finished tasks after a new sign-in, but nobody else's", async () => {
  await removeDataOfOthers({ id: 101 });
  await finishShareTask("poster");
  await removeDataOfOthers({ id: 101 });
  expect((await shareTaskFlags()).isSharePoster?.isFinished).toBe(true);
  await removeDataOfOthers({ id: 102 });
  expect((await shareTaskFlags()).isSharePoster).toBeNull();
});
