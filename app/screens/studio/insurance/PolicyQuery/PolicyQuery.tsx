import { enumType, env, asString } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { insurancePage } from "@/net/links";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { SitePage } from "@/uiKit";
import { policyCard, type PolicyOfPage } from "./policyCard";

export interface PolicyQueryParams {
  context?: MaybeSignedIn;
}

interface PolicyQueryState {
  /** The site's name for the page that it shows, such as "policyDetail". */
  screen?: string;
  /** The last policy that the site has sent. */
  policy: PolicyOfPage;
}

const { ACTION_TYPE_ONLINE_PAY } = enumType.reservationType.insActionType;

/** Shows the adviser's policies on the insurance site. The details of a policy that was paid online can be shared. */
export class PolicyQuery extends SitePage<PolicyQueryParams, PolicyQueryState> {
  static override readonly screenOptions: ScreenOptions = { ...SitePage.screenOptions, showWatermark: true };

  protected override readonly site = env.kro.insH5;
  protected override readonly keyStepsBack = true;

  constructor(props: PolicyQuery["props"]) {
    super(props);
    this.state = { ...this.state, policy: {} };
  }

  protected override address(): string {
    const { id: adviserId, token: tokens, entId, name1: appkey } = this.signedIn.user;
    return insurancePage("/policylist", { tab: "advisor", adviserId, tokens, isrn: 1, entId, appkey });
  }

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      policy: (policy) => this.setState({ policy }),
      screen: ({ screen }) => this.setState({ screen: asString(screen) }),
    };
  }

  readonly #share = (): void => {
    const card = policyCard(this.state.policy, this.signedIn.user.entId);
    void this.showShare({ ...card, options: 1, shareStyle: { bottom: 0 } });
  };

  protected override headerRight() {
    const { screen, policy } = this.state;
    const canShare = screen === "policyDetail" && policy.actionType === ACTION_TYPE_ONLINE_PAY;
    return canShare ? { rightTitle: "分享", onPressRight: this.#share } : {};
  }
}
