import { type ReactNode, useState } from "react";
import { theme } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { ScrollableTabBar } from "@/components/ScrollableTabBar/ScrollableTabBar";
import type { TabBarProps } from "@/components/scrolling/TabBarProps";
import { TabPage } from "@/components/TabPages/TabPage";
import { TabPages } from "@/components/TabPages/TabPages";
import styles from "./CardTabs.module.css";

export interface CardTab {
  key: string;
  title: string;
  /** The tab isn't shown if this is empty. */
  content: ReactNode;
}

interface Props<Tab> {
  tabs: readonly Tab[];
  /** Called when the adviser chooses another tab. */
  onChangeTab?: (tab: Tab) => void;
  /** Shows a button 更多 to the right of the tabs. Called with the open tab. */
  onMore?: (tab: Tab) => void;
}

/** A card with tabs. Draws nothing if no tab has any content. */
export function CardTabs<Tab extends CardTab>({ tabs: all, onChangeTab, onMore }: Props<Tab>) {
  const tabs = all.filter(({ content }) => content);
  const [page, open] = useOpenTab(tabs);
  const active = tabs[page];
  if (!active) return null;

  const change = (index: number) => {
    open(index);
    if (index !== page) onChangeTab?.(tabs[index]!);
  };
  const renderTabBar = (bar: TabBarProps) => (
    <div className={styles.bar}>
      <TabBar {...bar} />
      {onMore && (
        <BaseTouchable className={styles.more} aria-label={`${active.title}更多`} onPress={() => onMore(active)}>
          更多
        </BaseTouchable>
      )}
    </div>
  );
  return (
    <section className={styles.card}>
      <TabPages page={page} onChangeTab={({ i }) => change(i)} renderTabBar={renderTabBar}>
        {tabs.map(({ key, title, content }) => (
          <TabPage key={key} tabLabel={title}>
            {content}
          </TabPage>
        ))}
      </TabPages>
    </section>
  );
}

/**
 * Returns the index of the open tab, and a function that opens another one. A tab stays open when its index changes. If it
 * disappears, the tab that takes its place opens.
 */
function useOpenTab(tabs: readonly CardTab[]) {
  const [opened, setOpened] = useState<{ key?: string; index: number }>({ index: 0 });
  const found = tabs.findIndex(({ key }) => key === opened.key);
  const index = found >= 0 ? found : Math.min(opened.index, tabs.length - 1);
  const open = (next: number) => setOpened({ key: tabs[next]?.key, index: next });
  if (index >= 0 && (index !== opened.index || tabs[index]!.key !== opened.key)) open(index);
  return [index, open] as const;
}

const TabBar = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    style={{ justifyContent: "flex-start", borderBottomWidth: 0 }}
    tabStyle={{ minWidth: "calc(88 * var(--unit))", padding: "0 4px" }}
    activeTextColor={theme.color.title}
    inactiveTextColor={theme.color.subTitle}
    activeTextStyle={{ fontSize: 20 }}
    inactiveTextStyle={{ fontSize: 16 }}
    underlineStyle={{ width: 24, height: 2 }}
    tabBarUnderlineBackgroundColor={theme.color.primary}
  />
);
