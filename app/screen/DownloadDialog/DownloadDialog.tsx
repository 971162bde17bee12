import { Component } from "react";
import { Overlay } from "@/components/Overlay/Overlay";
import type { DownloadProgress } from "@/native/build/downloadBuild";
import styles from "./DownloadDialog.module.css";

interface State {
  isOpen: boolean;
  /** From 0 to 1. */
  progress: number;
  size: string;
}

/** Shows the progress of a new build's download. The adviser can't close it. */
export class DownloadDialog extends Component<object, State> {
  override state: State = { isOpen: false, progress: 0, size: "" };

  show(): void {
    this.setState({ isOpen: true });
  }

  hide(): void {
    this.setState({ isOpen: false });
  }

  showProgress({ receivedBytes, totalBytes }: DownloadProgress): void {
    const progress = totalBytes > 0 ? Math.round((receivedBytes / totalBytes) * 100) / 100 : 0;
    this.setState({ progress, size: `${(totalBytes / 1024 ** 2).toFixed(2)}M` });
  }

  override render() {
    const { isOpen, progress, size } = this.state;
    return (
      <Overlay isOpen={isOpen} place="center" fades role="alertdialog" label="正在更新应用">
        <div className={styles.dialog}>
          <h2>正在更新应用</h2>
          <progress value={progress} aria-label="下载进度" />
          <p>{size}</p>
        </div>
      </Overlay>
    );
  }
}
