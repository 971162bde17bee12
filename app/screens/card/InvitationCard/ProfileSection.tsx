/*
 * Renders one block of an adviser's profile: an icon and a heading, then the children, or the
 * placeholder if they are empty.
 */
import type { ReactNode } from "react";
import styles from "./AdviserCardPanel.module.css";

interface Props {
  title: string;
  icon: string;
  /** Nothing: the adviser has told nothing yet. */
  children?: ReactNode;
}

export const ProfileSection = ({ title, icon, children }: Props) => (
  <section className={styles.section}>
    <img src={icon} alt="" />
    <h2>{title}</h2>
    <div className={styles.text}>{children || <span className={styles.empty}>暂未填写</span>}</div>
  </section>
);
