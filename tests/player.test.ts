/*
 * Plays a video whose first request fails, retries it, and then follows the playing position
 * through full screen and back. The position is read from the video element itself, so it shows
 * real playback and not just the label.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const player = () => app.page.getByRole("dialog", { name: "播放器" });
const seconds = () =>
  player()
    .locator("video")
    .evaluate((video: HTMLVideoElement) => video.currentTime);

it("loads a video again after a failure, and moves its slider with a finger in the rotated full screen", async () => {
  app = await App.start();
  const film = "**/media/market-review.mp4";
  await app.page.route(film, (route) => route.abort());
  await app.openScreen("common.plainvideo");
  const retry = app.button("播放失败，请点击重试");
  await retry.waitFor();
  await app.page.unroute(film);
  await retry.click();
  await expect.poll(seconds).toBeGreaterThan(0);

  await app.button("播放控制").click();
  await app.button("全屏").click();
  // The phone is held upright, so the player's right end is at the phone's lower edge.
  const { x, y, width, height } = (await app.page.getByRole("slider", { name: "播放进度" }).locator("..").boundingBox())!;
  expect(height).toBeGreaterThan(width);
  const { mouse } = app.page;
  // The slider is rotated too, so the finger moves down the screen while x stays in the middle.
  await mouse.move(x + width / 2, y + height * 0.1);
  await mouse.down();
  await mouse.move(x + width / 2, y + height * 0.75, { steps: 5 });
  // The time must appear while the finger is still down.
  await player().getByText("00:18").waitFor();
  await mouse.up();
  await expect.poll(seconds).toBeGreaterThan(17.5);

  await app.page.evaluate(() => history.back());
  await app.button("返回").waitFor();
  // The first step back only leaves full screen. A position beyond 18 shows that the film goes on
  // and doesn't start again.
  await expect.poll(seconds).toBeGreaterThan(18);
  await app.page.evaluate(() => history.back());
  await player().waitFor({ state: "detached" });
});
