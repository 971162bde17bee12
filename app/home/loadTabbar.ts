import type { Store } from "@reduxjs/toolkit";
import { image } from "@/common/image";
import type { TabDescriptor, TabItem } from "@/common/tabModel";
import type { MaybeSignedIn } from "@/common/User";
import { targetOf } from "@/links/act";
import { ConfigManager } from "@/store/pageDescription";
import type { TabbarEntry } from "@/store/TemplateConfig";

interface Tab extends TabItem {
  sort: number;
  visible: boolean;
  /** What a link would open the screen with. */
  props?: object;
}

/**
 * The tabs that the enterprise describes, the visible ones first: the bar shows only these, the others can still be
 * switched to. None when no visible one is described.
 */
export async function loadTabbar({ store, context }: { store: Store; context: MaybeSignedIn }): Promise<TabDescriptor[]> {
  const { tabbar, constant } = await ConfigManager.getConfig();
  const { assets } = constant.urlPrefix;
  const described = await Promise.all((tabbar?.list ?? []).map((entry) => tabOf(entry, context, assets, tabbar?.iconSize)));
  const tabs = described.flat().toSorted((one, other) => Number(other.visible) - Number(one.visible) || one.sort - other.sort);
  const visibleLength = tabs.filter(({ visible }) => visible).length;
  if (visibleLength === 0) return [];
  const { normal, selected } = image.tabs.home;
  return tabs.map((tab, index) => ({
    screen: tab.screenName,
    // The framework's own bar is never seen: the screens draw theirs from `tabs`.
    icon: normal,
    selectedIcon: selected,
    title: tab.title,
    passProps: { ...tab.props, store, context, title: tab.title, index, tabs, visibleLength, iconSize: tab.iconSize },
  }));
}

/** Nothing for an entry that names no screen to begin a tab with. */
async function tabOf(entry: TabbarEntry, context: MaybeSignedIn, assets: string, iconSize?: number): Promise<Tab[]> {
  const { action, text: title, icon, selectIcon, sort, visible } = entry;
  const target = /\/tab(\?|$)/.test(action) ? await targetOf(action, { context, title }) : undefined;
  if (!target || !("screen" in target)) return [];
  const { screen: screenName, props } = target.screen;
  return [{ screenName, title, icon: { normal: assets + icon, selected: assets + selectIcon }, iconSize, sort, visible, props }];
}
