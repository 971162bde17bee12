import { GlobalNotification, image } from "@/common";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { cancelDownloadMedia, downloadMedia, removeMedia } from "@/storage/downloads/downloadManager";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { unfinishedMedia } from "@/storage/downloads/unfinishedMedia";
import { Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { DelayedLoadingView } from "../parts/DelayedLoadingView";
import { RowSelection } from "../parts/RowSelection";
import { DownloadTaskItem } from "./DownloadTaskItem";
import styles from "../parts/listAndBar.module.css";

interface State {
  /** Missing until the phone's database has been read. */
  rows?: OfflineCourseMediaRow[];
}

/** The running and the paused downloads. */
export class RunningDownloads extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #selection = new RowSelection<OfflineCourseMediaRow>(
    this,
    () => this.state.rows ?? [],
    ({ serial }) => serial,
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(GlobalNotification.addOfflineCourseListeners(() => void this.#read()));
    void this.#read();
  }

  /** Shows the newest downloads first. */
  async #read(): Promise<void> {
    const rows = await unfinishedMedia();
    this.setState(({ rows: before = [] }) => ({ rows: rows?.toReversed() ?? before }));
  }

  readonly #delete = this.oneAtATime(async () => {
    const chosen = await this.#selection.confirmSelection("确定要删除该课程吗?");
    if (chosen.length === 0) return;
    await this.withLoadingView(async () => {
      for (const row of chosen) await removeMedia(row);
    });
    this.#selection.end();
  });

  override renderHeader() {
    return this.headerWith(this.#selection.header);
  }

  override renderBody() {
    const { rows } = this.state;
    if (!rows) return <DelayedLoadingView />;
    return (
      <>
        {rows.length === 0 && <EmptyView source={image.blank.download} title="暂无下载" />}
        <div className={styles.list}>
          {rows.map((row) => (
            <DownloadTaskItem
              key={row.serial}
              row={row}
              isChecked={this.#selection.isChecked(row)}
              onCheck={() => this.#selection.toggle(row)}
              onResume={() => void downloadMedia(row)}
              onPause={() => void cancelDownloadMedia(row)}
            />
          ))}
        </div>
        {this.#selection.isActive && (
          <CheckAllDeleteBar name="选择全部" checkAll={() => this.#selection.checkAll(true)} onPressDelete={this.#delete} />
        )}
      </>
    );
  }
}
