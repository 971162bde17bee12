import { Insurance } from "@/cards/cardLibrary";
import { api, compact, image, screenName, style } from "@/common";
import { insuranceProductUrl } from "@/net/links";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Page } from "@/net/records/Page";
import { FlatList, Screen } from "@/uiKit";
import styles from "./InsuranceProducts.module.css";

export interface InsuranceProductsParams {
  /** Without it the platform and its pages go by the address that they are asked at. */
  entId?: number;
}

/** Stands below the products. */
const notice = { type: "Footer" } as const;

type Row = InsuranceProduct | typeof notice;

/** What insurance the enterprise offers, for anybody to look at. */
export class InsuranceProducts extends Screen<InsuranceProductsParams> {
  constructor(props: InsuranceProducts["props"]) {
    super(props);
    this.inital({ scrollEnabled: false });
  }

  /** Nobody who isn't signed in sees what advisers earn. */
  formatInsureData({ content }: Page<InsuranceProduct>): Row[] | undefined {
    return content?.map((product) => ({ ...product, showRate: false }));
  }

  readonly onInsurancePress = ({ productId }: InsuranceProduct) => {
    const { entId } = this.props;
    this.pushModal(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(productId, { user: { entId } }) });
  };

  renderInsure(item: InsuranceProduct, index: number) {
    const marginTop = index === 0 ? compact.screen.divider.height : 0;
    return (
      <Insurance key={`insure_${index}`} insurance={item} onPress={this.onInsurancePress} style={{ ...style.borderBottom, marginTop }} />
    );
  }

  renderInsFooter() {
    return <p className={styles.notice}>温馨提示：本页面保险业务仅供宣传使用，均由相关公司提供，并授权使用。</p>;
  }

  override renderBody() {
    return (
      <FlatList
        insurance
        api={api.openAvailable}
        param={{ entId: this.props.entId }}
        formatData={this.formatInsureData}
        fixedFooterData={notice}
        renderItem={({ item, index }) => ("productId" in item ? this.renderInsure(item, index) : this.renderInsFooter())}
        empty={{ source: image.blank.product, title: "暂无产品" }}
        style={{ height: this.bodyHeight() }}
      />
    );
  }
}
