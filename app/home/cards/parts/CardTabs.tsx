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
  /** Without any the tab doesn't show. */
  content: ReactNode;
}

interface Props<Tab> {
  tabs: readonly Tab[];
  /** Another tab has been chosen. */
  onChangeTab?: (tab: Tab) => void;
  /** Offers 更多 at the right of the tabs, for the open one. */
  onMore?: (tab: Tab) => void;
}

/** A card's white ground with pages that turn; nothing when none has any content. */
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

/** A tab stays open while it shows, wherever it stands then. The one that comes into its place follows it. */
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
