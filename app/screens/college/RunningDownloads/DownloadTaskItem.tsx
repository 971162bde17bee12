import { useEffect, useState } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { onDownloadUpdate, type TransferNews } from "@/storage/downloads/onDownloadUpdate";
import { isRunning, status } from "@/storage/downloads/status";
import { Progress } from "@/uiKit";
import { megabytes } from "../parts/megabytes";
import { OfflineCourseItem } from "../parts/OfflineCourseItem";
import styles from "./DownloadTaskItem.module.css";

interface Props {
  row: OfflineCourseMediaRow;
  /** While rows are being marked. */
  isChecked?: boolean;
  onCheck: () => void;
  onResume: () => void;
  onPause: () => void;
}

/** A file on its way, as its transfer goes on. */
export function DownloadTaskItem({ row, isChecked, onCheck, onResume, onPause }: Props) {
  const [news, setNews] = useState<TransferNews>();
  useEffect(() => onDownloadUpdate(row.classUrl ?? "", (latest) => setNews((known) => ({ ...known, ...latest }))), [row.classUrl]);
  const { downloadStatus, progress, lastReceived, totalSize } = { ...row, ...news };
  const isUnderWay = isRunning(downloadStatus);

  const resume = () => {
    setNews({ ...news, downloadStatus: status.start });
    onResume();
  };

  return (
    <div className={styles.item}>
      <OfflineCourseItem
        course={row}
        veil={
          isUnderWay && (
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
        <BaseTouchable className={styles.action} onPress={isUnderWay ? onPause : resume}>
          {isUnderWay ? "暂停" : "继续"}
        </BaseTouchable>
      )}
    </div>
  );
}
