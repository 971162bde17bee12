import { cloneElement, type ReactElement, type ReactNode } from "react";
import styles from "./ScrolledCards.module.css";

interface Props {
  /** A `PullToRefresh` without content. */
  refreshControl: ReactElement<{ children?: ReactNode }>;
  children: ReactNode;
}

/** Scrolls the cards of a page, unless one of them does that itself. */
export const ScrolledCards = ({ refreshControl, children }: Props) =>
  cloneElement(refreshControl, {}, <div className={styles.scroll}>{children}</div>);
