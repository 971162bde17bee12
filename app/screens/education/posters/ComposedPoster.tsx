/*
 * Lays out a live show's cover, title, start time and introduction together with a QR code, purely
 * from its props, so the caller has to render it again once the code is there.
 */
import { convertDate, image } from "@/common";
import type { LiveShow } from "@/net/records/LiveShow";
import { Image } from "@/uiKit";
import styles from "./ComposedPoster.module.css";

interface Props {
  show: LiveShow;
  /** The text below the QR code. */
  caption: string;
  /**
   * Without it, an empty element takes the picture's place, and the caption is hidden but keeps
   * its space.
   */
  code?: string;
}

/** The poster of a live show without a ready-made picture. */
export function ComposedPoster({ show, caption, code }: Props) {
  // Because of `||`, an empty title or introduction becomes "-" just like a missing one. The time
  // does so only if `convertDate` returns null or undefined.
  const { url, title, startTime, briefIntroduction } = show;
  return (
    <span className={styles.poster}>
      <Image className={styles.cover} source={{ uri: url }} fallback={image.education.audioShareDefault} />
      <span className={styles.texts}>
        <strong data-lines={2}>{title || "-"}</strong>
        <span className={styles.time}>
          <img src={image.icon.time} alt="" />
          {convertDate(startTime, "yyyymmddhhmm") ?? "-"}
        </span>
        <span className={styles.introduction}>{briefIntroduction || "-"}</span>
      </span>
      <i className={styles.rule} />
      <span className={styles.code}>
        {code ? <img src={code} alt="二维码" /> : <i />}
        <span style={{ visibility: code ? undefined : "hidden" }}>{caption}</span>
      </span>
    </span>
  );
}
