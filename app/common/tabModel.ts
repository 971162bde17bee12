import type { Store } from "@reduxjs/toolkit";
import { image } from "./image";
import { screenName, type ScreenName } from "./screenName";
import type { SignInContext } from "./User";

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
  context: SignInContext;
  tabs: TabItem[];
  index: number;
  title: string;
  /** How many tabs the bar shows, from the first on; missing means all. */
  visibleLength?: number;
  iconSize?: number;
}

const defaultTabs: TabItem[] = [
  screenName.HOME,
  screenName.SERVICE_SERVICE,
  screenName.STUDIO_STUDIO,
  screenName.INVESTOR_INVESTOR,
  screenName.COLLEGE_COLLEGE,
].map((name) => ({ screenName: name, title: screenName.SCREEN_TITLE[name] ?? "", icon: image.tabs[name] }));

export const tabModel = {
  /** The descriptors of the main screen's tabs; without a list of its own it has the five default ones. */
  tabData(context: SignInContext, store: Store, tabs = defaultTabs): TabDescriptor[] {
    return tabs.map((tab, index) => ({
      screen: tab.screenName,
      icon: tab.icon.normal,
      selectedIcon: tab.icon.selected,
      title: tab.title,
      passProps: { store, context, tabs, index, title: tab.title },
    }));
  },
};
