/*
 * Draws a message's time, which `timeLabel` words differently for today than for other days.
 */
import { useToday } from "../useToday";
import type { RowProps } from "./RowProps";
import { timeLabel } from "./timeLabels";
import styles from "./MessageTime.module.css";

export function MessageTime(row: Pick<RowProps, "createTime">) {
  useToday();
  return <div className={styles.time}>{timeLabel(row)}</div>;
}
