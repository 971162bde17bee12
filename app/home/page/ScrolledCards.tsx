import { cloneElement, type ReactElement, type ReactNode } from "react";
import styles from "./ScrolledCards.module.css";

interface Props {
  /** A `PullToRefresh` without content. */
  refreshControl: ReactElement<{ children?: ReactNode }>;
  children: ReactNode;
}

/** A page's column of cards, where no card of its own scrolls it. */
export const ScrolledCards = ({ refreshControl, children }: Props) =>
  cloneElement(refreshControl, {}, <div className={styles.scroll}>{children}</div>);
