import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const seconds = () => app.page.locator("dialog video").evaluate((video: HTMLVideoElement) => video.currentTime);
const goBack = () => app.page.evaluate(() => history.back());

it("goes on from the history where a lesson was left, until it is deleted there", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.page.getByRole("tab", { name: "学习" }).click();
  await app.page.getByRole("tab", { name: "新人起步" }).click();
  await app.button(/新人必修课/).click();

  await app.button(/共5课时/).click();
  await app.button("谁能帮你：十二个部门和它们的窗口").click();
  await app.button("播放控制").click();
  await app.button("全屏").click();
  await app.page.getByRole("slider", { name: "播放进度" }).fill("80");
  await expect.poll(seconds).toBeGreaterThan(80);
  await goBack();
  await app.button("全屏").waitFor();
  await goBack();
  await app.button("全屏").waitFor({ state: "detached" });

  await app.button("历史观看").click();
  const watched = (lesson: RegExp) => app.page.getByRole("button", { name: lesson });
  await watched(/新人必修课.*课时2 +01:2/).click();
  await app.button(/谁能帮你.*共5课时/).waitFor();
  await expect.poll(seconds).toBeGreaterThan(80);
  await app.button("播放控制").click();
  await app.page.getByRole("slider", { name: "播放进度" }).fill("20");
  await expect.poll(seconds).toBeLessThan(80);
  await goBack();
  await watched(/新人必修课.*课时2 +00:2/).waitFor();

  await app.button("编辑").click();
  await app.page.getByRole("checkbox", { name: /课时2/ }).click();
  await app.button("删除").click();
  await app.button("确定").click();
  await watched(/课时2/).waitFor({ state: "detached" });
  await app.openScreen("college.history");
  await watched(/课时1/).waitFor();
  expect(await watched(/课时2/).count()).toBe(0);
});
