import type { ReactNode } from "react";
import { enumType, oss } from "@/common";
import { CourseLine } from "@/components/Course/CourseLine";
import { MarkableRow } from "./MarkableRow";
import styles from "./OfflineCourseItem.module.css";

const { VIDEO_CONTENT, AUDIO_CONTENT } = enumType.collegeType;

interface Props {
  course: { title?: string | null; className?: string | null; pictureUrl?: string | null; type?: unknown };
  /** What lies over the picture, which it darkens. */
  veil?: ReactNode;
  /** While rows are being marked. */
  isChecked?: boolean;
  onPress?: () => void;
  /** What the phone has of it. */
  children: ReactNode;
}

export function OfflineCourseItem({ course, veil, isChecked, onPress, children }: Props) {
  const { title, className, pictureUrl, type } = course;
  return (
    <MarkableRow className={styles.item} isChecked={isChecked} disabled={!onPress} onPress={onPress}>
      <CourseLine
        title={title || className || "-"}
        picture={pictureUrl ? oss.processed(pictureUrl, "resize,m_fill,h_210,w_374,format,jpeg") : undefined}
        type={Number(type) === AUDIO_CONTENT ? AUDIO_CONTENT : VIDEO_CONTENT}
        over={veil && <span className={styles.veil}>{veil}</span>}
      >
        {children}
      </CourseLine>
    </MarkableRow>
  );
}
