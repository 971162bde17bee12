import type { ReactElement, ReactNode } from "react";
import { ParallaxScrollTabView } from "@/uiKit";
import styles from "./FeedParallaxContainer.module.css";

interface Props {
  config: { title?: { text?: string } };
  /** Scrolls away above the tabs. */
  header?: ReactNode;
  /** The pages of the tabs. */
  children: ReactNode;
  onChangeTab: (index: number) => void;
  /** A `PullToRefresh` without content. */
  refreshControl?: ReactElement<{ children?: ReactNode }>;
}

/** The categories of the feed as tabs, below the page's other content. */
export function FeedParallaxContainer({ config: { title }, header, children, onChangeTab, refreshControl }: Props) {
  const head = (
    <>
      {header}
      {title?.text && <h2 className={styles.title}>{title.text}</h2>}
    </>
  );
  return (
    <ParallaxScrollTabView
      renderHeaderItem={head}
      refreshControl={refreshControl}
      setContainerHeight={false}
      tabBarStyle={tabBar}
      tabUnderlineStyle={underline}
      childContainerStyle={tabPage}
      onChangeTab={({ i }) => onChangeTab(i)}
    >
      {children}
    </ParallaxScrollTabView>
  );
}

const tabBar = { height: 40, justifyContent: "flex-start" };
const underline = { width: 28, height: 2 };
const tabPage = { background: "#fff" };
