import { FailureView } from "@/components/EmptyView/FailureView";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { Screen } from "./Screen";

interface Params {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Has a screen's place while its code is being fetched: its title and the way back, or the tab bar. */
export class ScreenToCome extends Screen<Params> {
  static override readonly frame = { scrollEnabled: false };

  /** No arrow that leads nowhere. */
  override get header() {
    return this.headerWith({ visibleLeftItem: this.showType !== undefined });
  }

  override renderBody() {
    if (!this.props.hasFailed) return <LoadingView isVisible />;
    return <FailureView msg="页面加载失败，请检查网络后重试" onRetry={this.props.onRetry} />;
  }
}
