import { GlobalNotification, image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { downloadMedia, removeMedia } from "@/storage/downloads/downloadManager";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { downloadKey, dropDownload } from "@/storage/downloads/runDownload";
import { unfinishedMedia } from "@/storage/downloads/unfinishedMedia";
import { Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { ReadingView } from "../parts/ReadingView";
import { DownloadTaskItem } from "./DownloadTaskItem";
import styles from "./RunningDownloads.module.css";

interface State {
  /** Nothing until the phone's table has been read. */
  rows?: OfflineCourseMediaRow[];
  isEditing: boolean;
  checked: readonly OfflineCourseMediaRow["serial"][];
}

/** What is on its way to the phone, or has been paused. */
export class RunningDownloads extends Screen<{}, State> {
  constructor(props: RunningDownloads["props"]) {
    super(props);
    this.state = { ...this.state, isEditing: false, checked: [] };
    this.inital({ scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.until(GlobalNotification.addOfflineCourseListeners(() => void this.#read()));
    void this.#read();
  }

  /** The newest first. */
  async #read(): Promise<void> {
    const rows = await unfinishedMedia();
    this.setState({ rows: rows.toReversed() });
  }

  #check({ serial }: OfflineCourseMediaRow): void {
    this.setState(({ checked }) => ({
      checked: checked.includes(serial) ? checked.filter((other) => other !== serial) : [...checked, serial],
    }));
  }

  readonly #delete = this.oneAtATime(async () => {
    const { rows = [], checked } = this.state;
    const chosen = rows.filter(({ serial }) => checked.includes(serial));
    if (chosen.length === 0) return this.showToast("请选择要删除的课程");
    if (!(await this.confirm("确定要删除该课程吗?"))) return;
    this.showLoading();
    await Promise.all(chosen.map(removeMedia));
    this.hideLoading();
    this.setState({ isEditing: false, checked: [] });
  });

  override renderHeader() {
    const { isEditing } = this.state;
    const edit = { rightIcon: screenPictures.course.edit, rightLabel: "编辑" };
    const turn = () => this.setState({ isEditing: !isEditing, checked: [] });
    return this.headerWith({ ...(isEditing ? { rightTitle: "完成" } : edit), onPressRight: turn });
  }

  override renderBody() {
    const { rows, isEditing, checked } = this.state;
    if (!rows) return <ReadingView />;
    return (
      <>
        {rows.length === 0 && <EmptyView source={image.blank.download} title="暂无下载" />}
        <div className={styles.list}>
          {rows.map((row) => (
            <DownloadTaskItem
              key={row.serial}
              row={row}
              isChecked={isEditing ? checked.includes(row.serial) : undefined}
              onCheck={() => this.#check(row)}
              onResume={() => void downloadMedia(row)}
              onPause={() => void dropDownload(downloadKey(row))}
            />
          ))}
        </div>
        {isEditing && (
          <CheckAllDeleteBar
            name="选择全部"
            checkAll={() => this.setState({ checked: rows.map(({ serial }) => serial) })}
            onPressDelete={this.#delete}
          />
        )}
      </>
    );
  }
}
