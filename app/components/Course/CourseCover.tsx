import type { CSSProperties, ReactNode } from "react";
import { enumType } from "@/common/enumType";
import { image } from "@/common/image";
import { Image } from "../Image/Image";
import styles from "./CourseCover.module.css";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;
const { iconImageText, iconVideo, iconAudio, iconSubject } = image.college;
const { defaultNews } = image.discovery;

const kinds = new Map<number, { icon: string; name: string }>([
  [GRAPHIC_CONTENT, { icon: iconImageText, name: "图文" }],
  [VIDEO_CONTENT, { icon: iconVideo, name: "视频" }],
  [AUDIO_CONTENT, { icon: iconAudio, name: "音频" }],
  [TOPIC_CONTENT, { icon: iconSubject, name: "专题" }],
]);

interface CourseCoverProps {
  /** If missing, a placeholder shows. */
  uri?: string | null;
  /** A value of `collegeType`. */
  type?: number | string;
  style: CSSProperties;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** The picture of a course, with an icon for its type in the corner. */
export function CourseCover({ uri, type, style, children }: CourseCoverProps) {
  const kind = kinds.get(Number(type));
  return (
    <span className={styles.box} style={style}>
      <Image className={styles.picture} source={uri ? { uri } : defaultNews} fallback={defaultNews} />
      {children}
      {kind && <img src={kind.icon} alt={kind.name} className={styles.kind} />}
    </span>
  );
}
