import type { ReactNode } from "react";
import { enumType, oss } from "@/common";
import { CourseLine } from "@/components/Course/CourseLine";
import { SelectableRow } from "./SelectableRow";
import styles from "./OfflineCourseItem.module.css";

const { VIDEO_CONTENT, AUDIO_CONTENT } = enumType.collegeType;

interface Props {
  course: { title?: string | null; className?: string | null; pictureUrl?: string | null; type?: unknown };
  /** Shown over the picture, which is then darkened. */
  veil?: ReactNode;
  /** Only set while the adviser is selecting rows. */
  isChecked?: boolean;
  onPress?: () => void;
  /** Shown below the title, for example the size of the download. */
  children: ReactNode;
}

export function OfflineCourseItem({ course, veil, isChecked, onPress, children }: Props) {
  const { title, className, pictureUrl, type } = course;
  return (
    <SelectableRow className={styles.item} isChecked={isChecked} disabled={!onPress} onPress={onPress}>
      <CourseLine
        title={title || className || "-"}
        picture={pictureUrl ? oss.processed(pictureUrl, "resize,m_fill,h_210,w_374,format,jpeg") : undefined}
        type={Number(type) === AUDIO_CONTENT ? AUDIO_CONTENT : VIDEO_CONTENT}
        overlay={veil && <span className={styles.veil}>{veil}</span>}
      >
        {children}
      </CourseLine>
    </SelectableRow>
  );
}
