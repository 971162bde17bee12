/*
 * Draws a course as a tile: the cover, a title of one line, and the figures below. A topic also
 * gets its number of courses over the cover. The number of readers always shows, but likes only on
 * request.
 */
import type { CSSProperties } from "react";
import { enumType } from "@/common/enumType";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { CourseCover } from "./CourseCover";
import styles from "./renderSimple.module.css";

const { like } = image.college.detail;

/** A course, converted with `collegeItemModel.toModel`. */
export interface SimpleCourse {
  title?: string;
  avatar?: string;
  readNum?: number;
  likeNum?: number;
  type?: number;
  /**
   * 1 or true shows the icon for a course the user has liked; 0, false or a missing value shows
   * the normal one.
   */
  isFabulous?: number | boolean;
  /** Number of courses in a topic. */
  topicNums?: number;
}

export interface SimpleProps<Item extends SimpleCourse> {
  data: Item;
  /**
   * Receives the same object as `data`, with its full type, so callers can read properties that
   * the tile doesn't know. If missing, the tile is disabled.
   */
  onPress?: (course: Item) => void;
  style?: CSSProperties;
  showLikeNumber?: boolean;
}

/** A tile for lists with two columns. */
export function renderSimple<Item extends SimpleCourse>({ data, onPress, style, showLikeNumber }: SimpleProps<Item>) {
  const { title, avatar, type, topicNums, isFabulous, likeNum, readNum } = data;
  return (
    <BaseTouchable className={styles.tile} style={style} disabled={!onPress} onPress={() => onPress?.(data)}>
      <CourseCover uri={avatar} type={type} style={{ height: 96, border: "1px solid #eee" }}>
        {type === enumType.collegeType.TOPIC_CONTENT && (
          <span className={styles.topic}>
            <span>总共</span>
            <span>{topicNums}门课程</span>
          </span>
        )}
      </CourseCover>
      <span className={styles.title} data-lines={1}>
        {title}
      </span>
      <span className={styles.figures}>
        {showLikeNumber && (
          <span className={styles.likes}>
            <img src={isFabulous ? like.selected : like.normal} alt={isFabulous ? "已点赞" : "点赞"} />
            {likeNum}
          </span>
        )}
        <span>{readNum}人已学习</span>
      </span>
    </BaseTouchable>
  );
}
