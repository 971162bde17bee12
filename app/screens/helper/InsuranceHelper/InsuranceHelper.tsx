import { env, GlobalNotification, asString } from "@/common";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { shareTaskFlags } from "@/storage/shareTasks";
import { SitePage } from "@/uiKit";
import { pageTargets } from "./pageTargets";

export interface InsuranceHelperParams {
  /** The address of a page of the insurance site. */
  uri: string;
}

/** The insurance site's page with the adviser's daily sharing tasks. The app tells the page which tasks have been completed. */
export class InsuranceHelper extends SitePage<InsuranceHelperParams> {
  protected override readonly site = env.kro.insH5;
  protected override readonly keyStepsBack = true;

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(GlobalNotification.addInsuranceHelperListeners(() => this.onLoadEnd()));
  }

  protected override address(): string {
    return this.props.uri;
  }

  protected override async onLoadEnd(): Promise<void> {
    this.sendToPage({ event: "store", data: await shareTaskFlags() });
  }

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      // The screen keeps its own title on all pages.
      changeDocTitle: () => {},
      loadMore: (sent) => this.#open("loadMore", sent),
      onInfoClick: (sent) => this.#open("onInfoClick", sent),
      onPosterClick: (sent) => this.#open("onPosterClick", sent),
    };
  }

  /** The messages of this site have a `name` instead of a `type`. */
  protected override nameOf({ name }: PageToAppMessage): string | undefined {
    return asString(name);
  }

  #open(name: keyof typeof pageTargets, sent: Record<string, unknown>): void {
    this.openTarget(pageTargets[name](sent, this.signedIn));
  }
}
