/*
 * Lists a course's lessons with their download state and starts the download of those the adviser
 * ticks. The state holds the ticked keys and the transfers by lesson id; what is saved or running
 * is worked out from the transfers whenever it is needed. The transfers come from the phone's
 * database and are then kept up to date by the updates for each lesson's address. A started lesson
 * therefore loses its checkbox and drops out of the choice without being unticked.
 */
import { image, asArray, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { DeviceModule } from "@/native/DeviceModule";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { Course } from "@/net/records/Course";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { checkConnectionStatus } from "@/storage/downloads/downloadManager";
import { onDownloadUpdate, type TransferUpdate } from "@/storage/downloads/onDownloadUpdate";
import { getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { isRunning, status } from "@/storage/downloads/status";
import { Screen } from "@/uiKit";
import { downloadParts } from "../course/downloadParts";
import { checkboxState, type DownloadSelection, type Part, partsOf, toggleParts } from "../course/downloadSelection";
import { ChoiceBox } from "../parts/ChoiceBox";
import { LessonDownloadRow } from "./LessonDownloadRow";
import styles from "./LessonDownloads.module.css";

export interface LessonDownloadsParams {
  /** A course with lessons. */
  course: Course;
}

interface State {
  selectedKeys: DownloadSelection["selectedKeys"];
  /** The downloads by lesson id. Missing until the phone's database has been read, or if it can't be read. */
  transfers?: Readonly<Record<string, TransferUpdate>>;
  capacity: string;
}

/**
 * The default covers a lesson without a transfer, which is neither saved nor running. A paused one
 * isn't either, so it can be chosen again.
 */
const isSavedOrRunning = ({ downloadStatus }: TransferUpdate = {}) => downloadStatus === status.done || isRunning(downloadStatus);

/** Lets the adviser choose lessons to download, and shows their progress. */
export class LessonDownloads extends Screen<LessonDownloadsParams, State> {
  static override readonly screenOptions: ScreenOptions = { title: "选择下载", scrollEnabled: false };

  readonly #parts = partsOf(this.props.course);

  constructor(props: LessonDownloads["props"]) {
    super(props);
    // The spread keeps what the base class has put into the state.
    this.state = { ...this.state, selectedKeys: new Set(), capacity: "0GB" };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void DeviceModule.validDeviceSize().then((capacity) => this.setState({ capacity }));
    void this.#loadTransfers();
    // Listens for every lesson, not just the chosen ones, so a download that was started elsewhere
    // shows up too. Updates come by address, while the state is kept by lesson id.
    for (const { lesson } of this.#parts) {
      if (lesson) this.onUnmount(onDownloadUpdate(lesson.classUrl, (update) => this.#updateTransfer(lesson.id, update)));
    }
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    // Loads the downloads again, because they may have been deleted or paused in the offline cache.
    if (event.id === "didAppear") void this.#loadTransfers();
  }

  async #loadTransfers(): Promise<void> {
    const media = await getOrmCourseMedia();
    const criter = { courseId: this.props.course.id, userId: this.signedIn.user.id };
    const { success, param } = await media.listAllBy({ criter });
    // Replaces the whole record, so a download that was deleted meanwhile disappears from it.
    // After a failed read the earlier transfers stay.
    if (success) this.setState({ transfers: Object.fromEntries(param.content.map((row) => [row.id, row])) });
  }

  /**
   * Merges the update into what is known of the lesson: a new status alone keeps the totalSize.
   * The state is taken from the callback, because several updates may be queued before React
   * applies them, and each has to build on the last.
   */
  #updateTransfer(id: number, update: TransferUpdate): void {
    this.setState(({ transfers }) => ({ transfers: { ...transfers, [id]: { ...transfers?.[id], ...update } } }));
  }

  /**
   * The choice as the helpers of downloadSelection expect it. The saved keys also include running
   * lessons, since neither kind may be downloaded again.
   */
  get #choice(): DownloadSelection {
    const { selectedKeys, transfers } = this.state;
    const savedOrRunning = this.#parts.filter(({ lesson }) => lesson && isSavedOrRunning(transfers?.[lesson.id]));
    return { selectedKeys, savedKeys: new Set(savedOrRunning.map(({ key }) => key)) };
  }

  /**
   * The ticked parts that are still to be downloaded. Each is asked about alone, so the answer
   * can't be a mixture.
   */
  get #chosen(): Part[] {
    const choice = this.#choice;
    return this.#parts.filter((part) => checkboxState([part], choice) === "checked");
  }

  /**
   * Keeps the new ticks and drops the saved keys of the result, which follow from the transfers
   * anyway.
   */
  readonly #toggle = (parts: Part[]): void => this.setState({ selectedKeys: toggleParts(parts, this.#choice).selectedKeys });

  readonly #start = this.oneAtATime(async () => {
    // Without the transfers it is unknown which lessons are saved, so nothing is started.
    if (!this.state.transfers) return this.showToast("下载失败");
    if (!(await checkConnectionStatus())) return;
    // Taken once and before the marks below, because marking a lesson as started removes it from
    // #chosen.
    const chosen = this.#chosen;
    // Not awaited, so the rows change at once and the adviser can go on choosing while the files
    // are loading.
    void downloadParts(chosen);
    for (const { lesson } of chosen) if (lesson) this.#updateTransfer(lesson.id, { downloadStatus: status.start });
  });

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.college.download,
      rightLabel: "离线缓存",
      // Downloads can be deleted or paused there, which is why didAppear reads them again on
      // return.
      onPressRight: () => this.pushModal(screenName.COLLEGE_OFFLINE),
    });
  }

  /**
   * Goes through the parts once per section and picks those with its index, so a part without a
   * lesson gets no row. The box in the footer stands for all parts together and toggles them in
   * one go.
   */
  override renderBody() {
    const { transfers, capacity } = this.state;
    const choice = this.#choice;
    return (
      <>
        <div className={styles.list}>
          {asArray(this.props.course.sections).map(({ sectionName }, index) => (
            <section key={index} className={styles.section}>
              <h3 data-lines={2}>{sectionName || "-"}</h3>
              {this.#parts.map(
                (part) =>
                  part.lesson?.chapterIndex === index && (
                    <LessonDownloadRow
                      key={part.key}
                      lesson={part.lesson}
                      transfer={transfers?.[part.lesson.id]}
                      box={choice.savedKeys.has(part.key) ? undefined : checkboxState([part], choice)}
                      onPress={() => this.#toggle([part])}
                    />
                  ),
              )}
            </section>
          ))}
        </div>
        <footer className={styles.footer}>
          <ChoiceBox state={checkboxState(this.#parts, choice)} name={`选择全部 | ${capacity}`} onPress={() => this.#toggle(this.#parts)} />
          <BaseTouchable className={styles.start} disabled={this.#chosen.length === 0} onPress={() => void this.#start()}>
            开始下载
          </BaseTouchable>
        </footer>
      </>
    );
  }
}
