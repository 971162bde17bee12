import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import { ConfigManager } from "@/store/ConfigManager";
import { store } from "@/store/store";
import type { TabbarEntry } from "@/store/TemplateConfig";
import { adviser } from "@tests/support/screens";
import { loadTabbar } from "./loadTabbar";

const entry = (tab: string, sort: number, visible = true): TabbarEntry => ({
  action: `action://${tab}/tab?from=bar`,
  text: tab,
  icon: `${tab}.png`,
  selectIcon: `${tab}-selected.png`,
  sort,
  visible,
});

const load = (list: TabbarEntry[]) => {
  ConfigManager.config = { constant: { urlPrefix: { assets: "https://assets/" } }, screen: {}, tabbar: { iconSize: 24, list } };
  return loadTabbar({ store, context: { user: { ...adviser, id: 1 }, token: "token" } });
};

const nowhere = { ...entry("", 0), action: "constructor" };

it("sorts the enterprise's tabs, hidden ones last, and skips those without a screen", async () => {
  const tabs = await load([entry("college", 1, false), entry("investor", 30), entry("casino", 0), entry("home", 20), nowhere]);
  expect(tabs.map(({ screen }) => screen)).toEqual([screenName.HOME, screenName.INVESTOR_INVESTOR, screenName.COLLEGE_COLLEGE]);
  expect(tabs[1]!.passProps).toMatchObject({ index: 1, visibleLength: 2, iconSize: 24, title: "investor" });
  expect(tabs[1]!.passProps.tabs[1]!.icon).toEqual({
    normal: "https://assets/investor.png",
    selected: "https://assets/investor-selected.png",
  });
});

it("passes on the parameters that a link would pass", async () => {
  const [team, calendar] = await load([entry("team", 1), { ...entry("calendar", 2), action: "action://calendar/tab?selected=2026-05-01" }]);
  expect(team!.passProps).toMatchObject({ isFirstEntry: true, index: 0 });
  expect(calendar!.passProps).toMatchObject({ data: { selected: "2026-05-01" }, index: 1 });
});

it("returns no tabs if none would be visible", async () => {
  expect(await load([entry("home", 0, false)])).toEqual([]);
});
