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
  /** The picture of the QR code. Its place stays empty until it has loaded. */
  code?: string;
  /** The text below the QR code. */
  caption?: string;
  /** True for the poster on the screen, which has a shadow. The copy that is shared has none. */
  isOnScreen: boolean;
}

/** A portrait poster. All its lengths scale with the screen's width, so that every phone creates the same picture. */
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
