/*
 * Draws the title, author, like button and summary of an article. It keeps no state: a press goes
 * to the screen, and the new count comes back with the course.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { CourseRef } from "@/links/courseTarget";
import styles from "./ArticleHead.module.css";

interface Props {
  course: CourseRef;
  /** Missing until the article has loaded. */
  onLike?: () => void;
}

const { likeDone, likeEmpty } = image.college.plain;

export function ArticleHead({ course, onLike }: Props) {
  const { title, author, summary, isFabulous, fabulousNum = 0 } = course;
  // Goes through Number first, since Boolean("0") would be true. A missing value becomes NaN and
  // counts as not liked.
  const isLiked = Boolean(Number(isFabulous));
  return (
    <section className={styles.head}>
      <h2>{title}</h2>
      <div className={styles.line}>
        <span data-lines={1}>{author && `作者: ${author}`}</span>
        <BaseTouchable className={styles.like} aria-pressed={isLiked} disabled={!onLike} onPress={onLike}>
          <img src={isLiked ? likeDone : likeEmpty} alt="点赞" />
          {fabulousNum}
        </BaseTouchable>
      </div>
      {summary && <p>{summary}</p>}
    </section>
  );
}
