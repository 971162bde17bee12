/*
 * Shows the unfinished and the complete downloads of the account, and lets the adviser pause,
 * resume, open or delete them. Rows come from the database through one read method, which repeats
 * on a timer as long as unfinished rows exist. Pausing and deleting change what the database
 * holds, so both first discard a read that is under way and then make sure that a new one follows.
 * The selection decides whether pressing a row acts on it or ticks it.
 */
import { GlobalNotification, image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { LatestRequest } from "@/common/LatestRequest";
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { courseTarget } from "@/links/courseTarget";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { cancelDownloadMedia, downloadMedia, removeCourse, removeMedia } from "@/storage/downloads/downloadManager";
import type { OfflineCourseRow } from "@/storage/downloads/OfflineCourse";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { isRunning, status } from "@/storage/downloads/status";
import { Screen } from "@/uiKit";
import { megabytes } from "../parts/megabytes";
import { OfflineCourseItem } from "../parts/OfflineCourseItem";
import { RowSelection } from "../parts/RowSelection";
import { cachedItems, type CachedItems } from "./cachedItems";
import { CachedList } from "./CachedList";
import { TransferState } from "./TransferState";
import styles from "./OfflineCache.module.css";

interface State {
  /** Missing until the phone's database has been read. */
  items?: CachedItems;
}

type Item = OfflineCourseMediaRow | OfflineCourseRow;

/**
 * Tells the two kinds of row apart by the presence of the key, so a media row with an empty
 * courseId still counts as media.
 */
const isMedia = (item: Item): item is OfflineCourseMediaRow => "courseId" in item;

/** The database is read this often, because downloads save their progress about once a second. */
const REFRESH_INTERVAL_MS = 1000;

const paused = (
  <>
    <img src={image.college.detail.playerStart} alt="" />
    已暂停
  </>
);

/** The downloaded courses, and the downloads that are still running or paused. */
export class OfflineCache extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #latestRead = new LatestRequest();
  /**
   * The prefix keeps a lesson and a course with the same serial apart, for example media/3 and
   * course/3. The rows are taken from the state at each call, so the selection follows every new
   * read.
   */
  readonly #selection = new RowSelection<Item>(
    this,
    () => Object.values(this.state.items ?? {}).flat(),
    (item) => `${isMedia(item) ? "media" : "course"}/${item.serial}`,
  );
  /**
   * Does nothing until a read has been scheduled, so it can be called at any time.
   */
  #cancelRead = (): void => {};

  override componentDidMount(): void {
    super.componentDidMount();
    // Reads the database again when a download is added, because a new one may be missing from the first result.
    this.onUnmount(GlobalNotification.addOfflineCourseListeners((change) => change === "add" && void this.#read()));
    void this.withLoadingView(() => this.#read());
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    // Before the first result there is nothing to refresh, and the read from componentDidMount is
    // still under way.
    if (event.id === "didAppear" && this.state.items) void this.#read();
  }

  /**
   * Reads once, shows the result and plans the next read if needed. Dropping the pending timer
   * first keeps a read from the listener or from didAppear from leaving a second chain of timers
   * behind.
   */
  async #read(): Promise<void> {
    this.#cancelRead();
    // After a failure, the rows that are shown stay.
    const items = await this.#latestRead.run(async () => (await cachedItems()) ?? this.state.items ?? { running: [], finished: [] });
    // The callback yields an object even after a failure, so a missing result means that this read
    // was cancelled or overtaken by a newer one.
    if (!items) return;
    this.setState({ items });
    // Paused downloads are in this list too, so reading goes on for them. Once it is empty,
    // reading stops until a download is added or the screen appears again.
    if (items.running.length > 0) this.#scheduleRead();
  }

  #scheduleRead(): void {
    this.#cancelRead();
    this.#cancelRead = this.later(REFRESH_INTERVAL_MS, () => void this.#read());
  }

  /** Pauses or resumes a download. Shows the new state at once, before the database is updated. */
  #pauseOrResume(item: OfflineCourseMediaRow): void {
    // Taken from the row as it was when pressed; both the call and the new state depend on it.
    const shouldPause = isRunning(item.downloadStatus);
    void (shouldPause ? cancelDownloadMedia(item) : downloadMedia(item));
    // A read that began before the press may still carry the old status and would undo the change
    // on screen.
    this.#latestRead.cancel();
    const changed = { ...item, speed: 0, downloadStatus: shouldPause ? status.stop : status.start };
    // Rows are compared by identity. If a read has replaced them in the meantime, nothing matches
    // and the next read brings the new status.
    this.setState(({ items }) => ({ items: items && { ...items, running: items.running.map((row) => (row === item ? changed : row)) } }));
    // The cancelled read no longer plans its successor, so the chain has to be restarted here.
    this.#scheduleRead();
  }

  #openCourse({ id, type, title }: OfflineCourseRow): void {
    if (id !== null) this.openTarget(courseTarget({ id, type, title: title ?? undefined }));
  }

  readonly #delete = this.oneAtATime(async () => {
    const { chosen } = this.#selection;
    if (chosen.length === 0) return;
    this.#cancelRead();
    // Without this, a read that began before the deletion could bring deleted rows back.
    this.#latestRead.cancel();
    await this.withLoadingView(async () => {
      // Deletes one item after the other and waits for each. The list was taken before the
      // selection ends, so ending it doesn't affect the loop.
      for (const item of chosen) await (isMedia(item) ? removeMedia(item) : removeCourse(item));
      this.#selection.end();
      await this.#read();
    });
  });

  override renderHeader() {
    const { isActive } = this.#selection;
    const action = isActive ? { rightTitle: "取消" } : { rightIcon: screenPictures.course.delete, rightLabel: "删除" };
    return this.headerWith({ ...action, onPressRight: () => this.#selection.setActive(!isActive) });
  }

  /** While the adviser is selecting rows, pressing a row selects it instead of opening it. */
  #pressProps(item: Item, open: () => void) {
    return { isChecked: this.#selection.isChecked(item), onPress: this.#selection.isActive ? () => this.#selection.toggle(item) : open };
  }

  override renderBody() {
    const { items } = this.state;
    // Stays blank until the first read is done; otherwise the empty view would flash up although
    // downloads exist.
    if (!items) return null;
    const { running, finished } = items;
    if (running.length + finished.length === 0) return <EmptyView source={image.blank.download} title="暂无下载" />;
    return (
      <>
        <div className={styles.lists}>
          <CachedList title="正在下载" rows={running}>
            {(row) => (
              <OfflineCourseItem
                course={row}
                veil={row.downloadStatus === status.stop && paused}
                {...this.#pressProps(row, () => this.#pauseOrResume(row))}
              >
                <TransferState {...row} />
              </OfflineCourseItem>
            )}
          </CachedList>
          <CachedList title="已完成" rows={finished}>
            {(row) => (
              <OfflineCourseItem course={row} {...this.#pressProps(row, () => this.#openCourse(row))}>
                <span className={styles.size}>{megabytes(row.isMuti ? row.downloadTotalSize : row.lastReceived)}MB</span>
              </OfflineCourseItem>
            )}
          </CachedList>
        </div>
        {this.#selection.isActive && (
          <div className={styles.actions}>
            <BaseTouchable onPress={() => this.#selection.checkAll(true)}>全选</BaseTouchable>
            <BaseTouchable className={styles.delete} onPress={() => void this.#delete()}>
              删除({this.#selection.chosen.length})
            </BaseTouchable>
          </div>
        )}
      </>
    );
  }
}
