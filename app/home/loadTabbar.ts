import type { Store } from "@reduxjs/toolkit";
import { image } from "@/common/image";
import type { TabDescriptor, TabItem } from "@/common/tabModel";
import type { SignInContext } from "@/common/User";
import { decodeAction } from "@/links/decodeAction";
import { ConfigManager } from "@/store/pageDescription";
import type { TabbarEntry } from "@/store/TemplateConfig";

interface Tab extends TabItem {
  sort: number;
  visible: boolean;
}

/**
 * The tabs that the enterprise describes, the visible ones first: the bar shows only these, the others can still be
 * switched to. None when no visible one is described.
 */
export async function loadTabbar({ store, context }: { store: Store; context: SignInContext }): Promise<TabDescriptor[]> {
  const { tabbar, constant } = await ConfigManager.getConfig();
  const described = tabbar?.list.flatMap((entry) => tabOf(entry, constant.urlPrefix.assets, tabbar.iconSize)) ?? [];
  const tabs = described.toSorted((one, other) => Number(other.visible) - Number(one.visible) || one.sort - other.sort);
  const visibleLength = tabs.filter(({ visible }) => visible).length;
  if (visibleLength === 0) return [];
  const { normal, selected } = image.tabs.home;
  return tabs.map((tab, index) => ({
    screen: tab.screenName,
    // The framework's own bar is never seen: the screens draw theirs from `tabs`.
    icon: normal,
    selectedIcon: selected,
    title: tab.title,
    passProps: { store, context, title: tab.title, index, tabs, visibleLength, iconSize: tab.iconSize },
  }));
}

/** Nothing for an entry that names no screen to begin a tab with. */
function tabOf({ action, text, icon, selectIcon, sort, visible }: TabbarEntry, assets: string, iconSize: number | undefined): Tab[] {
  const { screen } = decodeAction(action);
  if (!screen || !/\/tab(\?|$)/.test(action)) return [];
  return [{ screenName: screen, title: text, icon: { normal: assets + icon, selected: assets + selectIcon }, iconSize, sort, visible }];
}
