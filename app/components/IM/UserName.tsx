/*
 * Shows the sender's name, or "-" if it is empty or missing.
 */
import type { RowProps } from "./RowProps";
import styles from "./UserName.module.css";

export const UserName = ({ fromNick }: Pick<RowProps, "fromNick">) => <div className={styles.name}>{fromNick || "-"}</div>;
