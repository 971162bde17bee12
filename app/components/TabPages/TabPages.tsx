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
  /** Usually returns a `ScrollableTabBar` with all props in `bar`. */
  renderTabBar: (bar: TabBarProps) => ReactNode;
  /** The index of the page to open, at first and whenever it changes. */
  page?: number;
  onChangeTab?: (change: { i: number }) => void;
  /** The number of pages that are rendered ahead on each side of the open one. By default all. */
  ahead?: number;
  /** Disables swiping. */
  locked?: boolean;
  style?: CSSProperties;
  /** The pages. Each child's `tabLabel` labels its tab. */
  children?: ReactNode;
}

/** Pages with tabs, switched by a swipe or a press on the tab. Each page fills the view and scrolls by itself. */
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
