import { cloneElement, type ReactElement, type ReactNode } from "react";
import styles from "./ScrolledCards.module.css";

interface Props {
  /** A `PullToRefresh` without content. */
  refreshControl: ReactElement<{ children?: ReactNode }>;
  children: ReactNode;
}

/** Scrolls the cards of a page. It isn't needed if one of the cards scrolls the others. */
export const ScrolledCards = ({ refreshControl, children }: Props) =>
  cloneElement(refreshControl, {}, <div className={styles.scroll}>{children}</div>);
