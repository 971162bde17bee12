import { afterEach, it } from "vitest";
import { App } from "./support/App";
import { showCard } from "./support/showCard";

let app: App;

afterEach(() => app.close());

it("forwards the morning paper with one tap, and everybody sees who did", async () => {
  app = await App.start({ signedIn: true });
  const feed = { name: "Feed", config: { title: { mode: "text", text: "今日朋友圈" } } };
  await showCard(app, feed, app.heading("今日朋友圈"));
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
