import { FailureView } from "@/components/EmptyView/FailureView";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { Placeholder } from "./Placeholder";

interface Params {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Has a screen's place while its code is being fetched. */
export class ScreenToCome extends Placeholder<Params> {
  override renderBody() {
    if (!this.props.hasFailed) return <LoadingView isVisible />;
    return <FailureView msg="页面加载失败，请检查网络后重试" onRetry={this.props.onRetry} />;
  }
}
