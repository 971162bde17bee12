/*
 * Plays a lesson, moves its position, and checks that the history keeps the place, resumes from it
 * and can drop the entry. Positions are read from and written to the video element in the dialog,
 * so the helpers work only while a lesson is open. Each later step relies on the time that an
 * earlier one left behind.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const film = () => app.page.locator("dialog video");
const seconds = () => film().evaluate((video: HTMLVideoElement) => video.currentTime);
const seek = (place: number) => film().evaluate((video: HTMLVideoElement, to) => void (video.currentTime = to), place);
const goBack = () => app.page.evaluate(() => history.back());

it("continues a lesson from the history where it was left, and deletes it from the history", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.page.getByRole("tab", { name: "学习" }).click();
  await app.page.getByRole("tab", { name: "新人起步" }).click();
  await app.button(/新人必修课/).click();

  const lesson = app.button(/谁能帮你.*共5课时/);
  await app.button(/共5课时/).click();
  await app.button("谁能帮你：十二个部门和它们的窗口").click();
  await lesson.waitFor();
  await expect.poll(seconds).toBeGreaterThan(0);
  await seek(60);
  // The jump alone gives exactly 60, so a greater value proves that the film plays on from there.
  await expect.poll(seconds).toBeGreaterThan(60);
  await app.button("播放控制").click();
  await app.button("全屏").click();
  await app.button("退出全屏").waitFor();
  // The first step back ends the full screen, and the second closes the lesson.
  await goBack();
  await app.button("退出全屏").waitFor({ state: "detached" });
  await goBack();
  await lesson.waitFor({ state: "detached" });

  await app.button("历史观看").click();
  const watched = (row: RegExp) => app.page.getByRole("button", { name: row });
  // Matches 01:00 to 01:49, which leaves room for playback after the jump to 60 seconds.
  await watched(/新人必修课.*课时2 +01:[0-4]/).click();
  await lesson.waitFor();
  await expect.poll(seconds).toBeGreaterThan(60);
  await seek(10);
  await expect.poll(seconds).toBeLessThan(60);
  await goBack();
  await watched(/新人必修课.*课时2 +00:[1-5]/).waitFor();

  await app.button("编辑").click();
  await app.page.getByRole("checkbox", { name: /课时2/ }).click();
  await app.button("删除").click();
  await app.button("确定").click();
  await watched(/课时2/).waitFor({ state: "detached" });
  await app.openScreen("college.history");
  // Waits for an entry that stays. Without it, a count of zero could come from a list that hasn't
  // loaded.
  await watched(/课时1/).waitFor();
  expect(await watched(/课时2/).count()).toBe(0);
});
