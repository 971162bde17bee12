import type { CSSProperties } from "react";
import { enumType } from "@/common/enumType";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { CourseCover } from "./CourseCover";
import { renderLine } from "./renderLine";
import styles from "./renderTopic.module.css";

interface TopicCourse {
  title?: string;
  pictureUrl?: string;
  summary?: string;
  author?: string;
  type?: number;
}

export interface TopicProps {
  data: TopicCourse;
  onPress?: () => void;
  style?: CSSProperties;
}

/** A row in the list of a topic's courses. */
export function renderTopic({ data: { title, pictureUrl, summary, author, type }, onPress, style }: TopicProps) {
  const role = type === enumType.collegeType.VIDEO_CONTENT ? "主讲人" : "作者";
  return (
    <>
      <BaseTouchable isRow className={styles.row} style={style} disabled={!onPress} onPress={() => onPress?.()}>
        <CourseCover uri={pictureUrl} type={type} style={{ width: 125, height: 70 }} />
        <span className={styles.texts}>
          <span className={styles.title} data-lines={1}>
            {title}
          </span>
          <span className={styles.summary} data-lines={2}>
            {summary}
          </span>
          {author && (
            <span className={styles.author} data-lines={1}>
              {role}: {author}
            </span>
          )}
        </span>
      </BaseTouchable>
      {renderLine()}
    </>
  );
}
