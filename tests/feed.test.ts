import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** Signed in to an enterprise that has its ready-made posts on the first tab. */
async function startWithFeed(): Promise<void> {
  app = await App.start({ signedIn: true });
  const feed = { name: "Feed", config: { title: { mode: "text", text: "今日朋友圈" } } };
  const value = JSON.stringify({ value: JSON.stringify({ screen: { home: { components: [feed] } } }) });
  await app.control("answer", { name: "passport.card.config", times: 99, body: { code: 0, value } });
  // One start fetches the description, the next one shows it.
  await expect
    .poll(async () => {
      await Promise.all([app.page.waitForResponse(/passport/), app.open()]);
      await app.untilInside();
      return app.heading("今日朋友圈").isVisible();
    })
    .toBe(true);
}

it("forwards the morning paper with one tap, and everybody sees who did", async () => {
  await startWithFeed();
  const entry = app.page.getByRole("article").filter({ hasText: "今天的财经要闻" }).first();
  const note = entry.getByText(/^林晓峰 \d+分钟前 转发过$/);
  await entry.getByRole("button", { name: "一键获客" }).click();
  await app.button("微信好友").click();
  const card = app.page.getByRole("dialog", { name: "分享到微信好友" });
  await card.getByText("/share/morningPaper").waitFor();
  await card.getByRole("button", { name: "完成" }).click();
  await note.waitFor();

  await app.open();
  await note.waitFor();
});
