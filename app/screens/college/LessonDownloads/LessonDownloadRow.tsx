import { screenPictures } from "@/common/images/screenPictures";
import type { TransferNews } from "@/storage/downloads/followTransfer";
import { status } from "@/storage/downloads/status";
import type { BoxState } from "../course/choice";
import type { Lesson } from "../course/lessons";
import { ChoiceBox } from "../parts/ChoiceBox";
import styles from "./LessonDownloadRow.module.css";

const MEGABYTE = 1 << 20;

interface Props {
  lesson: Lesson;
  /** What the phone has of it. */
  transfer?: TransferNews;
  /** None for a lesson that is here or on its way. */
  box?: BoxState;
  onPress: () => void;
}

export function LessonDownloadRow({ lesson: { chapterIndex, mediaIndex, className }, transfer, box, onPress }: Props) {
  const name = `${chapterIndex + 1}.${mediaIndex + 1} ${className}`;
  return (
    <div className={styles.row}>
      {box ? (
        <ChoiceBox state={box} name={name} onPress={onPress} />
      ) : (
        <span className={styles.name} data-lines={2}>
          {name}
        </span>
      )}
      <span className={styles.state}>{stateOf(transfer)}</span>
    </div>
  );
}

function stateOf({ downloadStatus, totalSize }: TransferNews = {}) {
  if (downloadStatus === status.done) return <img src={screenPictures.course.cached} alt="已下载" />;
  if (downloadStatus === status.start || downloadStatus === status.downloading) return "正在下载...";
  return totalSize ? `${(totalSize / MEGABYTE).toFixed(2)}MB` : null;
}
