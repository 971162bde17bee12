import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { showTabs } from "./support/describedPages";

let app: App;

afterEach(() => app.close());

/** What an enterprise may make a tab of, beside the five that the app has by itself. */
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

it("leads from every tab that an enterprise may describe to the others", async () => {
  app = await App.start({ signedIn: true });
  await showTabs(app, links);
  const [first, ...others] = Object.keys(links);
  // The bar that a tap finds is that of the tab before.
  for (const name of [...others, first]) {
    await app.page.getByRole("tab", { name, exact: true }).click();
    await app.page.getByRole("tab", { name, exact: true, selected: true }).waitFor();
    expect(await app.page.getByRole("button", { name: "返回" }).count()).toBe(0);
  }
});
