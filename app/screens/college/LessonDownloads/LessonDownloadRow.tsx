/*
 * Draws a lesson that can be downloaded, with its checkbox on one side and the state of its
 * download on the other. The screen decides through the box whether the lesson can still be
 * chosen; without one, the name is plain text.
 */
import { screenPictures } from "@/common/images/screenPictures";
import type { TransferUpdate } from "@/storage/downloads/onDownloadUpdate";
import { isRunning, status } from "@/storage/downloads/status";
import type { BoxState } from "../course/downloadSelection";
import type { Lesson } from "../course/lessons";
import { ChoiceBox } from "../parts/ChoiceBox";
import { megabytes } from "../parts/megabytes";
import styles from "./LessonDownloadRow.module.css";

interface Props {
  lesson: Lesson;
  /** The state of the lesson's download. */
  transfer?: TransferUpdate;
  /** The state of the checkbox. Missing if the lesson is already saved or being downloaded. */
  box?: BoxState;
  /**
   * Has no effect without a box, since the plain name can't be pressed.
   */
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

/**
 * A lesson that was never downloaded has no transfer, so the empty default leads to no text at
 * all. A paused one falls through to its size, for example 3.00MB for 3 << 20 bytes. A size of 0
 * counts as unknown.
 */
function stateOf({ downloadStatus, totalSize }: TransferUpdate = {}) {
  if (downloadStatus === status.done) return <img src={screenPictures.course.cached} alt="已下载" />;
  if (isRunning(downloadStatus)) return "正在下载...";
  return totalSize ? `${megabytes(totalSize)}MB` : null;
}
