/*
 * Shows an article with its like button, summary and attachments, and records the visit when the
 * adviser leaves. The query holds the loaded course, which the like changes in place, so the head
 * redraws from the same data. Until it has loaded, the head makes do with the course from the
 * parameters.
 */
import { api, screenName } from "@/common";
import type { CourseRef } from "@/links/courseTarget";
import { Screen } from "@/uiKit";
import { recordVisit } from "../course/recordVisit";
import { withLike } from "../course/withLike";
import { AttachmentView } from "../parts/AttachmentView";
import { SummaryView } from "../parts/SummaryView";
import { ArticleHead } from "./ArticleHead";
import styles from "./ArticleCourse.module.css";

export interface ArticleCourseParams {
  course: CourseRef;
}

/** A course that consists of an article. */
export class ArticleCourse extends Screen<ArticleCourseParams> {
  readonly #openedAt = Date.now();
  readonly #course = this.requiredQuery(() => api.getCourseDetail({ value: this.props.course.id }));

  /**
   * Shows the like before the platform has confirmed it, and puts the course from before the press
   * back if it is refused: 8 likes become 9, then 8 again.
   */
  readonly #like = this.oneAtATime(async () => {
    const { data: course } = this.#course;
    // Number is needed because a "0" sent as text would count as true.
    if (!course || Number(course.isFabulous)) return;
    this.#course.setData(withLike);
    const { success } = await this.callServer(api.fabulous, { value: course.id });
    if (!success) this.#course.setData(() => course);
  });

  override back(): void {
    if (this.isInFront) {
      // Not awaited, so a slow or failed record doesn't hold up leaving.
      void recordVisit({ token: this.token, courseId: this.props.course.id, visitStartTime: this.#openedAt });
    }
    super.back();
  }

  override renderBody() {
    const { data: course } = this.#course;
    return (
      <div className={styles.page}>
        <ArticleHead course={course ?? this.props.course} onLike={course && this.#like} />
        {course && <SummaryView data={course} />}
        {course && <AttachmentView data={course} onPress={(file) => this.pushModal(screenName.COMPONENTS_PDF, file)} />}
      </div>
    );
  }
}
