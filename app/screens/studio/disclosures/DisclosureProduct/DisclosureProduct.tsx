/*
 * Shows the disclosures of a single product from the record passed in as `disclosure`, without
 * loading anything itself. The card reports presses with an id and `firstProperty`. Both go
 * through the shared target functions, which choose the screen and its parameters, and
 * `openTarget` then opens it.
 */
import { Disclosure } from "@/cards/cardLibrary";
import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { disclosureTarget, investorsTarget } from "../disclosureTargets";

export interface DisclosureProductParams {
  disclosure: ProductDisclosure;
}

/** Lists all disclosures about one product. */
export class DisclosureProduct extends Screen<DisclosureProductParams> {
  static override readonly screenOptions: ScreenOptions = { title: "信息披露" };

  override renderBody() {
    return (
      <Disclosure
        data={this.props.disclosure}
        showMoreButton={false}
        onPress={(id, firstProperty) => this.openTarget(disclosureTarget(id, firstProperty))}
        onLookInvestorPress={(productId, firstProperty) => this.openTarget(investorsTarget(productId, firstProperty))}
      />
    );
  }
}
