import type { Store } from "@reduxjs/toolkit";
import { image } from "./image";
import { screenName, type ScreenName } from "./screenName";
import type { MaybeSignedIn } from "./User";

/** A tab as its screen and the tab bar see it. */
export interface TabItem {
  screenName: ScreenName;
  title: string;
  /** Pictures of the app, or addresses of the enterprise's. */
  icon: { normal: string; selected: string };
  iconSize?: number;
}

/** A tab as the tab-based root takes it. */
export interface TabDescriptor {
  screen: ScreenName;
  icon: string;
  selectedIcon: string;
  title: string;
  passProps: TabProps;
}

/** What every tab screen receives, so that it can draw the bar and knows its own place in it. */
export interface TabProps {
  store: Store;
  context: MaybeSignedIn;
  tabs: TabItem[];
  index: number;
  title: string;
  /** How many tabs the bar shows, from the first on; missing means all. */
  visibleLength?: number;
  iconSize?: number;
}

const defaultTabs: TabItem[] = [
  { screenName: screenName.HOME, title: "首页", icon: image.tabs.home },
  { screenName: screenName.SERVICE_SERVICE, title: "服务", icon: image.tabs.service },
  { screenName: screenName.STUDIO_STUDIO, title: "工作室", icon: image.tabs.studio },
  { screenName: screenName.INVESTOR_INVESTOR, title: "客户", icon: image.tabs.investor },
  { screenName: screenName.COLLEGE_COLLEGE, title: "学习", icon: image.tabs.college },
];

export const tabModel = {
  /** The descriptors of the main screen's tabs; without a list of its own it has the five default ones. */
  tabData(context: MaybeSignedIn, store: Store, tabs = defaultTabs): TabDescriptor[] {
    return tabs.map((tab, index) => ({
      screen: tab.screenName,
      icon: tab.icon.normal,
      selectedIcon: tab.icon.selected,
      title: tab.title,
      passProps: { store, context, tabs, index, title: tab.title },
    }));
  },
};
