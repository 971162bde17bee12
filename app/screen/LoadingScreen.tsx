import { Button } from "@/components/Button/Button";
import { FailureView } from "@/components/EmptyView/FailureView";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { hotUpdate } from "@/native/build/hotUpdate";
import { DownloadDialog } from "./DownloadDialog/DownloadDialog";
import { Screen } from "./Screen";
import type { ScreenOptions } from "./ScreenOptions";

interface Params {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Shown instead of a screen while the screen's code is loading. It already has the screen's title and back arrow, or the tab bar. */
export class LoadingScreen extends Screen<Params, { hasRetried?: boolean }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /** Hides the back arrow if there is nothing to go back to. */
  override get header() {
    return this.headerWith({ visibleLeftItem: this.showType !== undefined });
  }

  override componentDidUpdate({ hasFailed }: Params): void {
    // Loading may have failed because the server only has the files of a newer build.
    if (this.props.hasFailed && !hasFailed) void this.#checkForNewBuild();
  }

  #checkForNewBuild(): Promise<void> {
    return hotUpdate.sync({
      isInUse: true,
      hasLeft: () => this.lifetime.isOver || !this.isInFront,
      onStatus: (status) => this.codePushStatusDidChange(status),
      onProgress: (progress) => this.codePushDownloadDidProgress(progress),
    });
  }

  readonly #setDialog = (dialog: DownloadDialog | null) => void (this.DownloadDialog = dialog);

  readonly #retry = () => {
    this.setState({ hasRetried: true });
    this.props.onRetry();
  };

  readonly #restart = this.oneAtATime(async () => {
    if (!(await this.confirm("重新启动后，未保存的内容将丢失。确定重新启动吗？"))) return;
    await hotUpdate.restart().catch(() => this.showToast("网络连接失败，请检查网络后重试"));
  });

  protected override renderOverlays() {
    return (
      <>
        {super.renderOverlays()}
        {!this.state.codePushEnabled && <DownloadDialog ref={this.#setDialog} />}
      </>
    );
  }

  override renderBody() {
    if (!this.props.hasFailed) return <LoadingView isVisible />;
    if (!this.state.hasRetried) return <FailureView msg="页面加载失败，请检查网络后重试" onRetry={this.#retry} />;
    // A restart helps if the server no longer has the files of the running build.
    return (
      <>
        <FailureView msg="页面仍无法加载，请检查网络或重新启动应用" onRetry={this.#retry} />
        <div style={{ padding: 16 }}>
          <Button onPress={this.#restart}>重新启动</Button>
        </div>
      </>
    );
  }
}
