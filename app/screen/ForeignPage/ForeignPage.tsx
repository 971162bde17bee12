import { asWebAddress } from "@/common/asWebAddress";
import { WebView } from "@/components/WebView/WebView";
import { Screen } from "../Screen";
import type { ScreenOptions } from "../ScreenOptions";

/** The longest time that the loading view covers the page. The page may be visible long before it has loaded completely. */
const MAX_LOADING_MS = 2000;

/** Shows a web page of another site unchanged. */
export class ForeignPage<Params = {}> extends Screen<Params> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /** Missing if the page can't be opened. */
  protected readonly address: string | undefined;
  /** True if videos may start without a tap. */
  protected readonly allowsAutoplay: boolean = false;

  constructor(props: ForeignPage<Params>["props"], uri: string | undefined) {
    super(props);
    this.address = asWebAddress(uri);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.address) this.showLoading(MAX_LOADING_MS);
  }

  override renderBody() {
    const hideLoading = () => this.hideLoading();
    return (
      <WebView
        source={{ uri: this.address }}
        mediaPlaybackRequiresUserAction={!this.allowsAutoplay}
        onNavigationStateChange={hideLoading}
        onLoadEnd={hideLoading}
      />
    );
  }
}
