import { asWebAddress } from "@/common/asWebAddress";
import { WebView } from "@/components/WebView/WebView";
import { Screen } from "../Screen";

/** No foreign page tells when it begins to show. By then most have something to read, and nothing should lie over it. */
const MAX_LOADING_MS = 2000;

/** A page of whoever has written it, as it is. */
export class ForeignPage<Params = {}> extends Screen<Params> {
  static override readonly frame = { scrollEnabled: false };

  /** Nothing where the page can't be opened. */
  protected readonly address: string | undefined;
  /** Whether its films may begin without a tap. */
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
