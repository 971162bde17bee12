import { type CSSProperties, type ReactNode, type Ref, useImperativeHandle } from "react";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { PageRow } from "./PageRow";
import { useTabPages } from "./TabPage";
import { usePages } from "./usePages";
import styles from "./TabPages.module.css";

export interface TabPagesHandle {
  goToPage(index: number): void;
}

interface Props {
  ref?: Ref<TabPagesHandle>;
  /** Usually a `ScrollableTabBar` that is given all of it. */
  renderTabBar: (bar: TabBarProps) => ReactNode;
  /** Opened at first and whenever it changes. */
  page?: number;
  onChangeTab?: (change: { i: number }) => void;
  /** How many pages on each side of the open one are drawn ahead; all where it is missing. */
  ahead?: number;
  /** No swiping. */
  locked?: boolean;
  style?: CSSProperties;
  /** The pages. Each child's `tabLabel` names its tab. */
  children?: ReactNode;
}

/** Pages that turn with a swipe or a press on their tab. Each fills the place and scrolls by itself. */
export function TabPages({ ref, renderTabBar, page, onChangeTab, ahead, locked, style, children }: Props) {
  const pages = useTabPages(children);
  const { row, onScroll, activeTab, scrollValue, goToPage } = usePages({ keys: pages.map(({ key }) => key), page, onChangeTab });
  useImperativeHandle(ref, () => ({ goToPage }));
  const tabs = pages.map(({ props }) => String(props.tabLabel ?? ""));
  return (
    <div className={styles.frame} style={style}>
      {renderTabBar({ tabs, activeTab, goToPage, scrollValue })}
      <PageRow ref={row} pages={pages} activeTab={activeTab} ahead={ahead} locked={locked} className={styles.pages} onScroll={onScroll} />
    </div>
  );
}
