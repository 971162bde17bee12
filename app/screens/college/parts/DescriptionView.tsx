/*
 * Draws the head of a course's page purely from its props and keeps no state. Taps go to the
 * parent's callbacks, so a new like or download progress shows only once the parent passes new
 * `data`.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Course } from "@/net/records/Course";
import type { DownloadStatus } from "@/storage/downloads/status";
import { RoundPicture } from "@/uiKit";
import { cacheButton } from "./cacheButton";
import { CourseTitle } from "./CourseTitle";
import styles from "./DescriptionView.module.css";

/**
 * Leaves `fabulousNum` out of the picked fields, because it is declared below with a wider type
 * that also allows a caption.
 */
type Head = Pick<Course, "title" | "author" | "summary" | "isFabulous" | "isMuti" | "enableCache"> & {
  /** The number of likes, or "已赞" after the adviser has liked the course. */
  fabulousNum?: number | string;
  downloadStatus?: DownloadStatus;
  /** From 0 to 1. */
  progress?: number | string;
};

interface Props {
  data: Head;
  /** The title of the current lesson. */
  playingAVName?: string;
  /**
   * Shown only in the lesson row, so it has no effect for a course where `isMuti` is 0.
   */
  totalAVCount?: number;
  onFavour: () => void;
  onDownload: () => void;
  /**
   * Without it, the lesson row still shows but is disabled.
   */
  onSelectClass?: () => void;
}

const { like } = image.college.detail;
const { playingGif, rightArrow } = image.college.video;

/** The head of a course's page: title, current lesson, speaker and summary, with buttons to like and download the course. */
export function DescriptionView({ data, playingAVName = "-", totalAVCount = 0, onFavour, onDownload, onSelectClass }: Props) {
  // `isMuti` can be the number 0, which React would print as text, hence the `Boolean` around it
  // below.
  const { title, author, summary, isFabulous, fabulousNum, isMuti, enableCache } = data;
  // Takes the whole `data`, and supplies both the picture and the caption of the download button.
  const cache = cacheButton(data);
  return (
    <section className={styles.head}>
      <CourseTitle title={title || "-"} />
      {Boolean(isMuti) && (
        <BaseTouchable isRow className={styles.lessons} disabled={!onSelectClass} onPress={onSelectClass}>
          <img src={playingGif} alt="" />
          <span data-lines={1}>{playingAVName}</span>
          <span className={styles.count}>共{totalAVCount}课时</span>
          <img src={rightArrow} alt="" />
        </BaseTouchable>
      )}
      <div className={styles.line}>
        {author && (
          <div className={styles.author}>
            <RoundPicture size={40} />
            <div>
              <strong data-lines={1}>{author}</strong>
              <small>主讲人</small>
            </div>
          </div>
        )}
        <BaseTouchable className={styles.action} aria-pressed={Boolean(isFabulous)} onPress={onFavour}>
          <img src={isFabulous ? like.selected : like.normal} alt="点赞" />
          <span data-lines={1}>{fabulousNum}</span>
        </BaseTouchable>
        <BaseTouchable className={styles.action} disabled={!enableCache} onPress={onDownload}>
          <img src={cache.picture} alt="" />
          {cache.caption}
        </BaseTouchable>
      </div>
      {summary && <p>{summary}</p>}
    </section>
  );
}
