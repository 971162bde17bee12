/*
 * Draws a header with a title between two items. The side containers are rendered even without an
 * item, so the header keeps three children.
 */
import type { ReactNode } from "react";
import styles from "./NavigationBar.module.css";

interface Props {
  leftItem?: ReactNode;
  title?: string;
  rightItem?: ReactNode;
}

export function NavigationBar({ leftItem, title, rightItem }: Props) {
  return (
    <header className={styles.bar}>
      <div className={styles.left}>{leftItem}</div>
      <h1 data-lines={1}>{title}</h1>
      <div className={styles.right}>{rightItem}</div>
    </header>
  );
}
