import type { Locator } from "playwright-core";
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { addressInCode } from "./support/addressInCode";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const { colleague } = example;
const adviser = { ...example.adviser, name: "林晓峰" };
const thumbOf = (name: string): Locator => app.button(new RegExp(`^赞${name}`));
/** Returns the ids of the advisers who have received likes. */
const likedAdvisers = async () => (await app.receivedBodies("/api/v1/user/rank/favorite")).map((body) => JSON.parse(body).receiverId);

/** Waits until an element doesn't move any more, and puts a finger on its middle. */
async function putFingerOn(place: Locator) {
  await place.click({ trial: true });
  const { x, y, width, height } = (await place.boundingBox())!;
  const point = { x: x + width / 2, y: y + height / 2 };
  const phone = await app.page.context().newCDPSession(app.page);
  const send = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: (typeof point)[]) =>
    phone.send("Input.dispatchTouchEvent", { type, touchPoints });
  await send("touchStart", [point]);
  return {
    lift: () => send("touchEnd", []),
    async moveUp(distance: number) {
      for (let moved = 10; moved <= distance; moved += 10) await send("touchMove", [{ ...point, y: point.y - moved }]);
    },
  };
}

/** Signs out, and signs in another adviser on the same phone. */
async function signInAs(mobile?: string): Promise<void> {
  await app.openProfile();
  await app.button("退出当前账号").click();
  await app.signInAndWait(mobile);
}

it("shows a colleague's like, shares the medal, and sends a like back after a long press", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  const news = app.button("线索达人榜").getByLabel("有新动态");
  await news.waitFor();
  await app.button("线索达人榜").click();
  await app.button("返回").click();
  await news.waitFor({ state: "detached" });

  await signInAs(colleague.mobile);
  await app.button("线索达人榜").click();
  await app.button("查看今日排行榜").click();
  await app.button("关闭").click();
  await thumbOf(adviser.name).click();
  await expect.poll(likedAdvisers).toEqual([adviser.id]);

  await app.open();
  await signInAs();
  await news.waitFor();
  await app.button("线索达人榜").click();
  await app.button(new RegExp(`^${colleague.name}刚刚赞了你`)).click();

  await app.button("分享成就").click();
  await app.page.getByAltText("小程序码").last().waitFor();
  const card = await fetch((await addressInCode(app, "小程序码"))!);
  expect(await card.text()).toContain("linxiaofeng_wealth");
  await app.button("关闭").click();
  await app.button("关闭").click();

  const scrolling = await putFingerOn(thumbOf("宋梦瑶"));
  await scrolling.moveUp(100);
  await scrolling.lift();
  const finger = await putFingerOn(thumbOf(colleague.name));
  await app.page.getByAltText(/^连赞\d\d+次/).waitFor();
  await finger.lift();
  await expect.poll(likedAdvisers).toEqual([adviser.id, colleague.id]);
});
