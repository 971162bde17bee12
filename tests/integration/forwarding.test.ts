import { expect, it } from "vitest";
import { expectSameWhenReopened, goOffline, goOnline, holdReplies, openScreen, press, visibleText } from "./app";

it("deletes the article that the question names, even while the list is loading", async () => {
  await openScreen("leads.helper.transmit.history");
  const [first, second, third] = [
    "一张表看懂养老的三根支柱",
    "换工作以后，社保和公积金怎么接上",
    "给父母的第一份体检报告，该看哪几行",
  ] as const;
  const times = (title: string) => visibleText().split(title).length - 1;
  const before = [first, second, third].map(times);
  const deliver = holdReplies("listMomentsHistoryArticle");
  for (const title of [first, second]) {
    await press("删除");
    expect(visibleText()).toContain(title);
    await press("确定");
  }
  await deliver();
  expect([first, second, third].map(times)).toEqual([before[0]! - 1, before[1]! - 1, before[2]]);
  await expectSameWhenReopened();
});

it("shows the categories of posts and of the day's moments once the network is back", async () => {
  for (const name of ["leads.helper.wxCircle", "leads.helper.feed.list", "leads.poster"] as const) {
    await openScreen(name);
    const shown = visibleText();
    await goOffline();
    await openScreen(name);
    expect(visibleText()).not.toBe(shown);
    await goOnline();
    expect(visibleText()).toBe(shown);
  }
});
