import { env } from "@/common";
import { insurancePage } from "@/net/links";
import type { Id } from "@/net/records/Id";
import { SitePage } from "@/uiKit";

export interface PoliciesParams {
  /** The customer's id, which the insurance site calls `adviserId`. */
  adviserId: Id;
}

/** Shows the page of the insurance site with a customer's policies. */
export class Policies extends SitePage<PoliciesParams> {
  protected override readonly site = env.kro.insH5;

  protected override address(): string {
    const { entId, token, name1 } = this.signedIn.user;
    return insurancePage("/policylist", { isrn: 1, tab: "investor", adviserId: this.props.adviserId, entId, tokens: token, appkey: name1 });
  }
}
