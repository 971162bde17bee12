import type { ReactNode } from "react";
import { theme } from "@/common";
import { ScrollableTabBar } from "@/components/ScrollableTabBar/ScrollableTabBar";
import type { TabBarProps } from "@/components/scrolling/TabBarProps";
import { TabPage } from "@/components/TabPages/TabPage";
import { TabPages } from "@/components/TabPages/TabPages";
import type { News } from "./loadNews";
import styles from "./NewsTabs.module.css";

interface Props {
  news: News;
  page: number;
  onChangeTab: (change: { i: number }) => void;
  /** Draws the articles of one category. */
  children: (reply: News["contents"][number]) => ReactNode;
}

/** A page for each category; a single one needs no tab. */
export function NewsTabs({ news: { category, contents }, page, onChangeTab, children: draw }: Props) {
  if (category.length === 1) return <section className={styles.ground}>{draw(contents[0]!)}</section>;
  return (
    <section className={`${styles.ground} ${styles.tabs}`}>
      <TabPages renderTabBar={tabBar} page={page} onChangeTab={onChangeTab}>
        {category.map(({ id, name }, index) => (
          <TabPage key={id} tabLabel={name}>
            {draw(contents[index]!)}
          </TabPage>
        ))}
      </TabPages>
    </section>
  );
}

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
