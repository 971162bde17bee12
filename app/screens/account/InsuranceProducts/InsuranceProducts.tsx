import { InsuranceList } from "@/cards/cardLibrary";
import { api, screenName } from "@/common";
import { insuranceProductUrl } from "@/net/links";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Screen } from "@/uiKit";

export interface InsuranceProductsParams {
  /** Without it the platform and its pages go by the address that they are asked at. */
  entId?: number;
}

/** What insurance the enterprise offers, for anybody to look at. */
export class InsuranceProducts extends Screen<InsuranceProductsParams> {
  static override readonly frame = { scrollEnabled: false };

  readonly onInsurancePress = ({ productId }: InsuranceProduct) => {
    const { entId } = this.props;
    this.pushModal(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(productId, { user: { entId } }) });
  };

  override renderBody() {
    const { entId } = this.props;
    return <InsuranceList api={api.openAvailable} param={{ entId }} showRate={false} onPress={this.onInsurancePress} />;
  }
}
