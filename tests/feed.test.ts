/*
 * Forwards posts to a contact or to the moments, and checks that the adviser's name then appears
 * on the post. The shared helper presses the post's button, chooses a target and finishes the card
 * once the expected address shows. One test reopens the app to see that the note lasts, the other
 * goes from a list back to the home page.
 */
import type { Locator } from "playwright-core";
import { afterEach, it } from "vitest";
import { App } from "./support/App";
import { showCard, showOwnPages } from "./support/describedPages";

let app: App;

afterEach(() => app.close());

const feedEntry = (text: string): Locator => app.page.getByRole("article").filter({ hasText: text });
/**
 * The pattern covers the whole text, so a note that names a further person doesn't match.
 */
const noteIn = (entry: Locator): Locator => entry.getByText(/^林晓峰 \d+分钟前 转发过$/);

async function forward(entry: Locator, target: "微信好友" | "朋友圈", address: string): Promise<void> {
  await entry.getByRole("button", { name: /^一键/ }).click();
  await app.button(target).click();
  const card = app.page.getByRole("dialog", { name: `分享到${target}` });
  await card.getByText(address).waitFor();
  await card.getByRole("button", { name: "完成" }).click();
}

it("forwards the morning paper with one tap, and shows who has forwarded it", async () => {
  app = await App.start({ signedIn: true });
  const feed = { name: "Feed", config: { title: { mode: "text", text: "今日朋友圈" } } };
  await showCard(app, feed, app.heading("今日朋友圈"));
  const entry = feedEntry("财经要闻已经").first();
  await forward(entry, "微信好友", "/share/morningPaper");
  await noteIn(entry).waitFor();

  await app.open();
  await noteIn(entry).waitFor();
});

it("marks a post on the home page after it was forwarded from the list of the day's posts", async () => {
  app = await App.start({ signedIn: true });
  const link = app.button("今日朋友圈");
  await showOwnPages(app, link);
  // Found again at each use: while the list is open, the first match is the post on the home page
  // and the last is the one in the list.
  const course = feedEntry("十节课");
  await course.first().waitFor();
  await link.click();
  await app.page.getByRole("button", { name: "一键获客" }).first().waitFor();
  await forward(course.last(), "朋友圈", "/share/investorTrain");
  await noteIn(course.last()).waitFor();

  await app.button("返回").click();
  await noteIn(course.first()).waitFor();
});
