import type { Store } from "@reduxjs/toolkit";
import { image } from "@/common/image";
import { screenName, type ScreenName } from "@/common/screenName";
import type { TabDescriptor, TabItem } from "@/common/tabModel";
import type { SignInContext } from "@/common/User";
import { ConfigManager, type TabbarConfig, type TabbarEntry } from "@/store/pageDescription";

const tabScreens = new Map<string, ScreenName>([
  ["action://home/tab", screenName.HOME],
  ["action://service/tab", screenName.SERVICE_SERVICE],
  ["action://studio/tab", screenName.STUDIO_STUDIO],
  ["action://investor/tab", screenName.INVESTOR_INVESTOR],
  ["action://college/tab", screenName.COLLEGE_COLLEGE],
]);

/** The tabs that the enterprise describes, visible ones first; fails when it describes none. */
export async function loadTabbar({ store, context }: { store: Store; context: SignInContext }): Promise<TabDescriptor[]> {
  const { tabbar, constant } = await ConfigManager.getConfig();
  if (!tabbar) throw new Error("The page description has no tab bar");
  const entries = inOrder(tabbar.list.filter(({ action }) => screenOf(action)));
  const tabs = entries.map((entry) => tabItem(entry, tabbar, constant.urlPrefix.assets));
  const hidden = entries.findIndex(({ visible }) => !visible);
  const visibleLength = hidden < 0 ? entries.length : hidden;
  const { normal, selected } = image.tabs[screenName.HOME];
  return tabs.map((tab, index) => ({
    screen: tab.screenName,
    // The framework's own bar is never seen: the screens draw theirs from `tabs`.
    icon: normal,
    selectedIcon: selected,
    title: tab.title,
    passProps: { store, context, title: tab.title, index, tabs, visibleLength, iconSize: tab.iconSize },
  }));
}

const screenOf = (action: string) => tabScreens.get(action.split("?")[0] ?? "");

function inOrder(entries: TabbarEntry[]): TabbarEntry[] {
  const place = ({ sort, visible }: TabbarEntry) => sort + (visible ? 0 : entries.length);
  return entries.toSorted((one, other) => place(one) - place(other));
}

function tabItem({ action, text, icon, selectIcon }: TabbarEntry, { iconSize }: TabbarConfig, assets: string): TabItem {
  return {
    screenName: screenOf(action) ?? screenName.HOME,
    title: text,
    icon: { normal: assets + icon, selected: assets + selectIcon },
    iconSize,
  };
}
