/*
 * Plays a lesson from the history screen, checks that its entry advances, then deletes the entry
 * and reopens the screen to see that it stays gone.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const watched = (course: RegExp) => app.page.getByRole("button", { name: course });
const seconds = () => app.page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime);

it("goes on with a lesson where the adviser stopped, and knows afterwards how far that went", async () => {
  app = await App.start();
  await app.openScreen("college.history");
  await watched(/新人必修课 已看至 课时1 00:04/).click();
  await expect.poll(seconds).toBeGreaterThan(0);
  expect(await seconds()).toBeGreaterThanOrEqual(4);
  await expect.poll(seconds).toBeGreaterThan(5);
  await app.button("返回").click();
  const newest = watched(/已看至/).first();
  // The entry began at 00:04, so the pattern takes only later times: 00:04 fails, 00:05 and 00:12
  // match.
  await expect.poll(() => newest.textContent()).toMatch(/新人必修课已看至 课时1 {2}00:(0[5-9]|[1-9])/);

  await app.button("编辑").click();
  await app.page.getByRole("checkbox", { name: /课时1/ }).click();
  await app.button("删除").click();
  await app.button("确定").click();
  await watched(/课时1/).waitFor({ state: "detached" });
  await app.openScreen("college.history");
  // Waits for another entry first, because the count below would also be 0 in a list that hasn't
  // loaded.
  await watched(/课时2/).waitFor();
  expect(await watched(/新人必修课 已看至 课时1/).count()).toBe(0);
});
