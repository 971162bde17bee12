import type { RowProps } from "./RowProps";
import { timeLabel } from "./timeLabels";
import styles from "./MessageTime.module.css";

export const MessageTime = (row: Pick<RowProps, "createTime">) => <div className={styles.time}>{timeLabel(row)}</div>;
