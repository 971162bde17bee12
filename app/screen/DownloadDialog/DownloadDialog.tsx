import { CenterPopup, ProgressBar } from "antd-mobile";
import { Component } from "react";
import type { DownloadProgress } from "@/native/downloadBuild";
import styles from "./DownloadDialog.module.css";

interface State {
  /** Unknown until the dialog is first shown, which it seldom is: before that it draws nothing. */
  isOpen?: boolean;
  /** From 0 to 1. */
  progress: number;
  size: string;
}

/** Shows how far the new build of the app has come. Nothing but the end of the download closes it. */
export class DownloadDialog extends Component<object, State> {
  override state: State = { progress: 0, size: "" };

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
    if (isOpen === undefined) return null;
    return (
      <CenterPopup visible={isOpen} getContainer={null} role="alertdialog">
        <div className={styles.dialog}>
          <h2>正在更新应用</h2>
          <ProgressBar percent={progress * 100} />
          <p>{size}</p>
        </div>
      </CenterPopup>
    );
  }
}
