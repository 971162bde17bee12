import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { showTabs } from "./support/describedPages";

let app: App;

afterEach(() => app.close());

/** The links that an enterprise can use as tabs, besides the five default ones. */
const links = {
  业绩: "action://performance/tab",
  团队: "action://team/tab",
  日历: "action://calendar/tab",
  费用: "action://consult/fee/tab",
  应用: "action://applications/tab",
  签约: "action://reservation/tab",
  分析: "action://market/bi/tab",
  邀请: "action://invitations/tab",
  客服: "action://cs/tab",
  香港: "action://insurance/hongkong/reservation/plan/tab",
  我的: "action://profile/tab",
};

it("opens every tab that an enterprise can configure", async () => {
  app = await App.start({ signedIn: true });
  await showTabs(app, links);
  const [first, ...others] = Object.keys(links);
  // Opens each tab from the tab bar of the previous one, because every tab has its own bar.
  for (const name of [...others, first]) {
    await app.page.getByRole("tab", { name, exact: true }).click();
    await app.page.getByRole("tab", { name, exact: true, selected: true }).waitFor();
    expect(await app.page.getByRole("button", { name: "返回" }).count()).toBe(0);
  }
});
