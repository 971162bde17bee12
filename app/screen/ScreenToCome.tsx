import type { TabProps } from "@/common/tabModel";
import { FailureView } from "@/components/EmptyView/FailureView";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { Screen } from "./Screen";

interface Params extends Partial<TabProps> {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Has a screen's place while its code is being fetched: its title and the way back, or the tab bar. */
export class ScreenToCome extends Screen<Params> {
  readonly #isTab = this.props.tabs !== undefined;

  constructor(props: ScreenToCome["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showTab: this.#isTab });
  }

  /** No arrow that leads nowhere. */
  override get header() {
    return this.headerWith({ visibleLeftItem: this.showType !== undefined });
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    if (this.#isTab && event.id === "backPress") this.exitApp();
    else super.onNavigatorEvent(event);
  }

  override renderBody() {
    if (!this.props.hasFailed) return <LoadingView isVisible />;
    return <FailureView msg="页面加载失败，请检查网络后重试" onRetry={this.props.onRetry} />;
  }
}
