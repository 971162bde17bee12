import { screenPictures } from "@/common/images/screenPictures";
import { type CourseRef, courseTarget } from "@/links/courseTarget";
import { removeMedia } from "@/storage/downloads/downloadManager";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { savedSections, type SavedSection } from "@/storage/downloads/savedSections";
import { Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { OfflineCourseItem } from "../parts/OfflineCourseItem";
import { ReadingView } from "../parts/ReadingView";
import { SavedSectionBlock } from "./SavedSectionBlock";
import styles from "./DownloadedLessons.module.css";

export interface DownloadedLessonsParams {
  course: CourseRef;
}

interface State {
  /** Nothing until the phone's table has been read. */
  sections?: SavedSection[];
  isEditing: boolean;
  checked: readonly OfflineCourseMediaRow["id"][];
}

/** The lessons of a course that the phone holds, to play or delete them. */
export class DownloadedLessons extends Screen<DownloadedLessonsParams, State> {
  constructor(props: DownloadedLessons["props"]) {
    super(props);
    this.state = { ...this.state, isEditing: false, checked: [] };
    this.inital({ scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#read();
  }

  async #read(): Promise<void> {
    const sections = await savedSections(this.props.course.id);
    if (sections) this.setState({ sections });
    else this.showFailure("请求失败", () => void this.#read());
  }

  get #lessons(): OfflineCourseMediaRow[] {
    return (this.state.sections ?? []).flatMap(({ lessons }) => lessons);
  }

  #play({ id }: OfflineCourseMediaRow): void {
    this.follow(courseTarget({ ...this.props.course, relationId: id ?? undefined }));
  }

  #check({ id }: OfflineCourseMediaRow): void {
    this.setState(({ checked }) => ({ checked: checked.includes(id) ? checked.filter((other) => other !== id) : [...checked, id] }));
  }

  readonly #delete = this.oneAtATime(async () => {
    const { checked } = this.state;
    const chosen = this.#lessons.filter(({ id }) => checked.includes(id));
    if (chosen.length === 0) return this.showToast("请选择要删除的课程");
    if (!(await this.confirm("确定要删除该课程吗?"))) return;
    for (const lesson of chosen) await removeMedia(lesson);
    this.setState({ isEditing: false, checked: [] });
    await this.#read();
  });

  override renderHeader() {
    const { isEditing } = this.state;
    const edit = { rightIcon: screenPictures.course.edit, rightLabel: "编辑" };
    const turn = () => this.setState({ isEditing: !isEditing, checked: [] });
    return this.headerWith({ ...(isEditing ? { rightTitle: "完成" } : edit), onPressRight: turn });
  }

  override renderBody() {
    const { sections, isEditing, checked } = this.state;
    const { course } = this.props;
    const all = this.#lessons.map(({ id }) => id);
    if (!sections) return <ReadingView />;
    return (
      <>
        <div className={styles.list}>
          <OfflineCourseItem course={course}>
            <span className={styles.summary} data-lines={2}>
              {course.summary}
            </span>
          </OfflineCourseItem>
          {sections.map((section) => (
            <SavedSectionBlock
              key={section.index}
              section={section}
              checked={isEditing ? checked : undefined}
              onPress={(lesson) => (isEditing ? this.#check(lesson) : this.#play(lesson))}
            />
          ))}
        </div>
        {isEditing && (
          <CheckAllDeleteBar
            isCheckAll={all.length > 0 && all.every((id) => checked.includes(id))}
            checkAll={(isChecked) => this.setState({ checked: isChecked ? all : [] })}
            onPressDelete={this.#delete}
          />
        )}
      </>
    );
  }
}
