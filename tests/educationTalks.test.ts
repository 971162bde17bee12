/*
 * Follows one recording from the topic's page to its own page and back, and checks that playback
 * neither restarts nor jumps. A script in the page replaces `play` to get hold of the player,
 * which no locator can find, and logs events that would betray an interruption. The tests then
 * compare positions read from that player, first while it plays and later while it is paused.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** The player that was started last. It isn't part of the document. */
declare const player: HTMLMediaElement;
/** The `seeking` and `emptied` events of all players. Each means that a recording was interrupted. */
declare const jumps: Event[];

function trackPlayer(): void {
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function begin() {
    // Adds the listeners when another player takes over, so pausing and resuming the same one
    // doesn't log its events twice.
    if (!("player" in window) || player !== this)
      for (const jump of ["seeking", "emptied"]) this.addEventListener(jump, (event) => jumps.push(event));
    Object.assign(window, { player: this });
    return play.call(this);
  };
  Object.assign(window, { jumps: [] });
}

const seconds = () => app.page.evaluate(() => player.currentTime);
const float = () => app.page.getByRole("region", { name: "播放器" });

it("continues a recording when its page opens, and the latest one when the adviser returns to the topic", async () => {
  app = await App.start();
  // Has to be registered before the screen opens, so that `play` is replaced before the app's own
  // scripts run.
  await app.page.addInitScript(trackPlayer);
  await app.openScreen("education.topic.detail");
  await app.button("播放第一讲：先画一张家庭资产表").click();
  await expect.poll(seconds).toBeGreaterThan(1);
  const before = await seconds();
  // Empties the log in place, so that the later count covers just the opening of the recording's
  // page.
  await app.page.evaluate(() => jumps.splice(0));
  await float()
    .getByRole("button", { name: /^第一讲/ })
    .click();
  await app.button("下一个").waitFor();
  await expect.poll(seconds).toBeGreaterThan(before + 1);
  expect(await app.page.evaluate(() => jumps.length)).toBe(0);

  await app.button("下一个").click();
  await app.heading("第二讲：把目标写下来").waitFor();
  await app.page.getByRole("slider", { name: "播放进度" }).fill("60");
  await app.button("返回").click();
  await expect.poll(seconds).toBeGreaterThan(61);
  await float().getByRole("button", { name: "暂停" }).click();

  const rest = await seconds();
  await float()
    .getByRole("button", { name: /^第二讲/ })
    .click();
  await app.button("播放").waitFor();
  await app.button("返回").click();
  await float().getByRole("button", { name: "播放" }).waitFor();
  // The recording was paused, so visiting its page must neither start nor move it.
  expect(await seconds()).toBe(rest);

  await app.button(/^第四讲/).click();
  await app.heading("第四讲：保障在前，收益在后").waitFor();
  await app.button("返回").click();
  await float().waitFor({ state: "detached" });
});
