import type { CSSProperties } from "react";
import { activityCover } from "@/cards/ActivityCard/activityCover";
import { image, screenUtil } from "@/common";
import { display } from "@/native/display";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import { ActivityLines, CourseLines } from "./PosterLines";
import type { PosterSubject } from "./posterSubject";
import styles from "./ComposedPoster.module.css";

interface Props {
  subject: PosterSubject;
  /** The code's picture; until it has come, its place stays empty. */
  code?: string;
  /** What the code is for. */
  caption?: string;
  /** Stands above its ground there, and not on the picture that goes out. */
  isOnScreen: boolean;
}

/** An upright poster, laid out in the design's units: every phone makes the same picture of it. */
export function ComposedPoster({ subject, code, caption, isOnScreen }: Props) {
  const { type, data } = subject;
  const [cover, fallback, title] =
    type === "ACTIVITY"
      ? [activityCover(data), image.discovery.defaultActivity, data.name]
      : [courseCover(data), image.education.audioShareDefault, data.title];
  const unit = { "--unit": `${display.width / screenUtil.uiWidth}px` } as CSSProperties;
  return (
    <div className={isOnScreen ? `${styles.poster} ${styles.onScreen}` : styles.poster} style={unit}>
      <Image className={styles.cover} source={cover} fallback={fallback} />
      <div className={styles.title}>
        <strong data-lines={2}>{title || "-"}</strong>
      </div>
      <div className={styles.details}>{type === "ACTIVITY" ? <ActivityLines activity={data} /> : <CourseLines course={data} />}</div>
      <i className={styles.rule} />
      <div className={styles.code}>
        {code ? <img src={code} alt="二维码" /> : <i />}
        {caption && <span>{caption}</span>}
      </div>
    </div>
  );
}

const courseCover = ({ picUrl }: EducationCourse) => (picUrl ? { uri: picUrl } : image.education.audioShareDefault);
