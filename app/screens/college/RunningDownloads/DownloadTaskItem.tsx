import { useEffect, useState } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { onDownloadUpdate, type TransferUpdate } from "@/storage/downloads/onDownloadUpdate";
import { isRunning, status } from "@/storage/downloads/status";
import { Progress } from "@/uiKit";
import { megabytes } from "../parts/megabytes";
import { OfflineCourseItem } from "../parts/OfflineCourseItem";
import styles from "./DownloadTaskItem.module.css";

interface Props {
  row: OfflineCourseMediaRow;
  /** Only set while the adviser is selecting rows. */
  isChecked?: boolean;
  onCheck: () => void;
  onResume: () => void;
  onPause: () => void;
}

/** A download with its current progress. */
export function DownloadTaskItem({ row, isChecked, onCheck, onResume, onPause }: Props) {
  const [update, setUpdate] = useState<TransferUpdate>();
  useEffect(() => onDownloadUpdate(row.classUrl ?? "", (latest) => setUpdate((known) => ({ ...known, ...latest }))), [row.classUrl]);
  const { downloadStatus, progress, lastReceived, totalSize } = { ...row, ...update };
  const isInProgress = isRunning(downloadStatus);

  const resume = () => {
    setUpdate({ ...update, downloadStatus: status.start });
    onResume();
  };

  return (
    <div className={styles.item}>
      <OfflineCourseItem
        course={row}
        veil={
          isInProgress && (
            <Progress.Circle progress={Number(progress)} indeterminate={downloadStatus === status.start} showsText color="#fff" />
          )
        }
        isChecked={isChecked}
        onPress={isChecked === undefined ? undefined : onCheck}
      >
        <span className={styles.size}>
          {megabytes(lastReceived)}M/{megabytes(totalSize)}M
        </span>
      </OfflineCourseItem>
      {downloadStatus !== status.done && (
        <BaseTouchable className={styles.action} onPress={isInProgress ? onPause : resume}>
          {isInProgress ? "暂停" : "继续"}
        </BaseTouchable>
      )}
    </div>
  );
}
