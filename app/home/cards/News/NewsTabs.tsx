/*
 * Lays out the news categories, either as tabs with one page each or, for a single category, as a
 * plain section. It holds no selection: the parent passes the page and hears of changes through
 * onChangeTab. What stands on a page comes from the function passed as children.
 */
import type { ReactNode } from "react";
import { theme } from "@/common";
import { ScrollableTabBar } from "@/components/ScrollableTabBar/ScrollableTabBar";
import type { TabBarProps } from "@/components/scrolling/TabBarProps";
import { TabPage } from "@/components/TabPages/TabPage";
import { TabPages } from "@/components/TabPages/TabPages";
import type { ArticleCategory } from "@/net/records/Article";
import styles from "./NewsTabs.module.css";

interface Props {
  categories: readonly ArticleCategory[];
  /**
   * The index of the selected tab in categories, not the id of a category.
   */
  page: number;
  onChangeTab: (change: { i: number }) => void;
  /** Draws the articles of one category. */
  children: (category: ArticleCategory) => ReactNode;
}

/** Shows each category on a tab. If there is only one category, there are no tabs. */
export function NewsTabs({ categories, page, onChangeTab, children: draw }: Props) {
  const [first] = categories;
  // The check of first is for the type, as an array element may be undefined.
  if (first && categories.length === 1) return <section className={styles.ground}>{draw(first)}</section>;
  return (
    <section className={`${styles.ground} ${styles.tabs}`}>
      <TabPages renderTabBar={tabBar} page={page} onChangeTab={onChangeTab}>
        {categories.map((category) => (
          <TabPage key={category.id} tabLabel={category.name}>
            {draw(category)}
          </TabPage>
        ))}
      </TabPages>
    </section>
  );
}

/**
 * Stands outside the component, so TabPages gets the same function on each rendering.
 */
const tabBar = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    style={{ height: 56 }}
    activeTextColor={theme.color.title}
    inactiveTextColor={theme.color.subTitle}
    activeTextStyle={{ fontSize: 20 }}
    inactiveTextStyle={{ fontSize: 16 }}
    tabBarUnderlineBackgroundColor={theme.color.primary}
  />
);
