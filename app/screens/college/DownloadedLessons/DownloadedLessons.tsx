/*
 * Reads the finished downloads of a course from the phone and lists them by section, for playing
 * or deleting. The sections in the state feed both the list and the selection, and they are
 * replaced as a whole by each successful read. After a deletion the screen reads them again
 * instead of removing rows itself, so the list follows what is stored.
 */
import { type CourseRef, courseTarget } from "@/links/courseTarget";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { removeMedia } from "@/storage/downloads/downloadManager";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { savedSections, type SavedSection } from "@/storage/downloads/savedSections";
import { Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { DelayedLoadingView } from "../parts/DelayedLoadingView";
import { OfflineCourseItem } from "../parts/OfflineCourseItem";
import { RowSelection } from "../parts/RowSelection";
import { SavedSectionBlock } from "./SavedSectionBlock";
import styles from "./DownloadedLessons.module.css";

export interface DownloadedLessonsParams {
  course: CourseRef;
}

interface State {
  /** Missing until the phone's database has been read. */
  sections?: SavedSection[];
}

/** The downloaded lessons of a course. The adviser can play or delete them. */
export class DownloadedLessons extends Screen<DownloadedLessonsParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * The rows are passed as a function, so the selection sees those of the current state and none
   * before the first read. Rows are told apart by their serial, not by the lesson's id, which may
   * be null.
   */
  readonly #selection = new RowSelection<OfflineCourseMediaRow>(
    this,
    () => (this.state.sections ?? []).flatMap(({ lessons }) => lessons),
    ({ serial }) => serial,
  );

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#read();
  }

  /**
   * Reads the sections, at first and after a deletion. On failure the state stays as it was, and
   * the error page offers the same read again.
   */
  async #read(): Promise<void> {
    const sections = await savedSections(this.props.course.id);
    if (sections) this.setState({ sections });
    else this.showErrorPage("请求失败", () => void this.#read());
  }

  /**
   * One handler serves both modes: a press ticks the lesson while a selection is active and opens
   * it otherwise. It is a field rather than a method, so it keeps its this when passed to the
   * rows.
   */
  readonly #press = (lesson: OfflineCourseMediaRow): void => {
    if (this.#selection.isActive) this.#selection.toggle(lesson);
    else this.openTarget(courseTarget({ ...this.props.course, relationId: lesson.id ?? undefined }));
  };

  readonly #delete = this.oneAtATime(async () => {
    const chosen = await this.#selection.confirmSelection("确定要删除该课程吗?");
    // An empty answer deletes nothing and leaves the selection as it is, since end is not reached.
    if (chosen.length === 0) return;
    // Removes one lesson after another, so each removal is finished before the next begins and
    // before the list is read again.
    for (const lesson of chosen) await removeMedia(lesson);
    this.#selection.end();
    await this.#read();
  });

  override renderHeader() {
    return this.headerWith(this.#selection.header);
  }

  override renderBody() {
    const { sections } = this.state;
    const { course } = this.props;
    if (!sections) return <DelayedLoadingView />;
    return (
      <>
        <div className={styles.list}>
          <OfflineCourseItem course={course}>
            <span className={styles.summary} data-lines={2}>
              {course.summary}
            </span>
          </OfflineCourseItem>
          {sections.map((section) => (
            <SavedSectionBlock key={section.index} section={section} isChecked={this.#selection.isChecked} onPress={this.#press} />
          ))}
        </div>
        {this.#selection.isActive && (
          <CheckAllDeleteBar isCheckAll={this.#selection.hasAll} checkAll={this.#selection.checkAll} onPressDelete={this.#delete} />
        )}
      </>
    );
  }
}
