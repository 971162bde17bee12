import { api, screenName } from "@/common";
import type { CourseRef } from "@/links/courseTarget";
import type { Course } from "@/net/records/Course";
import { Screen } from "@/uiKit";
import { liked } from "../course/liked";
import { recordVisit } from "../course/recordVisit";
import { AttachmentView } from "../parts/AttachmentView";
import { SummaryView } from "../parts/SummaryView";
import { ArticleHead } from "./ArticleHead";
import styles from "./ArticleCourse.module.css";

export interface ArticleCourseParams {
  course: CourseRef;
}

interface State {
  course?: Course;
}

/** A course to be read. */
export class ArticleCourse extends Screen<ArticleCourseParams, State> {
  readonly #opened = Date.now();

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: course } = await this.untilLoaded(api.getCourseDetail, { value: this.props.course.id });
    this.setState({ course });
  }

  readonly #like = this.oneAtATime(async () => {
    const { course } = this.state;
    if (!course || Number(course.isFabulous)) return;
    this.setState({ course: liked(course) });
    const { success } = await this.askServer(api.fabulous, { value: course.id });
    if (!success) this.setState({ course });
  });

  override back(): void {
    if (this.isInFront) {
      void recordVisit({ token: this.token, courseId: this.props.course.id, visitStartTime: this.#opened });
    }
    super.back();
  }

  override renderBody() {
    const { course } = this.state;
    return (
      <div className={styles.page}>
        <ArticleHead course={course ?? this.props.course} onLike={course && this.#like} />
        {course && <SummaryView data={course} />}
        {course && <AttachmentView data={course} onPress={(file) => this.pushModal(screenName.COMPONENTS_PDF, file)} />}
      </div>
    );
  }
}
