/*
 * Shows one download as a bar, a speed and the received and total sizes, with a fallback text or
 * zero for values that the row lacks.
 */
import { bytesToSize } from "@/common/displayText";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { status } from "@/storage/downloads/status";
import styles from "./TransferState.module.css";

/** The progress and the speed of a download. */
export function TransferState({ downloadStatus, progress, speed, lastReceived, totalSize }: OfflineCourseMediaRow) {
  // The speed is divided by 1024, so 1536 becomes 1.50k/s and a missing speed 0.00k/s.
  const speedText = downloadStatus === status.stop ? "已暂停" : `${((speed ?? 0) / 1024).toFixed(2)}k/s`;
  const received = lastReceived ? bytesToSize(lastReceived) : "0kb";
  const total = totalSize ? bytesToSize(totalSize) : "0MB";
  return (
    <span className={styles.state}>
      <progress aria-label="下载进度" value={Number(progress) || 0} />
      <span>{speedText}</span>
      <span>
        {received}/{total}
      </span>
    </span>
  );
}
