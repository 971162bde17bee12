import type { Store } from "@reduxjs/toolkit";
import { image } from "@/common/image";
import type { TabDescriptor, TabItem } from "@/common/tabModel";
import type { MaybeSignedIn } from "@/common/User";
import { targetOf } from "@/links/act";
import { ConfigManager } from "@/store/ConfigManager";
import type { TabbarEntry } from "@/store/TemplateConfig";

interface Tab extends TabItem {
  sort: number;
  visible: boolean;
  /** The screen's parameters from the link of the tab. */
  props?: object;
}

/**
 * Returns the tabs that the enterprise has configured, the visible ones first. The bar shows only the visible ones, but
 * links can open the others. Returns an empty list if no tab is visible.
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
    // These icons are never shown, because the screens draw their own tab bar from `tabs`.
    icon: normal,
    selectedIcon: selected,
    title: tab.title,
    passProps: { ...tab.props, store, context, title: tab.title, index, tabs, visibleLength, iconSize: tab.iconSize },
  }));
}

/** Returns an empty list if the entry's link doesn't open a tab. Only links such as "action://studio/tab" do. */
async function tabOf(entry: TabbarEntry, context: MaybeSignedIn, assets: string, iconSize?: number): Promise<Tab[]> {
  const { action, text: title, icon, selectIcon, sort, visible } = entry;
  const target = /\/tab(\?|$)/.test(action) ? await targetOf(action, { context, title }) : undefined;
  if (!target || !("screen" in target)) return [];
  const { screen: screenName, props } = target.screen;
  return [{ screenName, title, icon: { normal: assets + icon, selected: assets + selectIcon }, iconSize, sort, visible, props }];
}
