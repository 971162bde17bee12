import { InsuranceList } from "@/cards/cardLibrary";
import { api, screenName } from "@/common";
import { insuranceProductUrl } from "@/net/links";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";

export interface InsuranceProductsParams {
  /** If it is missing, the platform identifies the enterprise by the address of the request. */
  entId?: number;
}

/** The enterprise's insurance products, which can be viewed without signing in. */
export class InsuranceProducts extends Screen<InsuranceProductsParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly onInsurancePress = ({ productId }: InsuranceProduct) => {
    const { entId } = this.props;
    this.pushModal(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(productId, { user: { entId } }) });
  };

  override renderBody() {
    const { entId } = this.props;
    return <InsuranceList api={api.openAvailable} param={{ entId }} showRate={false} onPress={this.onInsurancePress} />;
  }
}
