import { api, enumType, env, image, screenName, asId, asRecord, asString } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import { onlinePaymentUrl } from "@/links/productTarget";
import { DeviceModule } from "@/native/DeviceModule";
import { insurancePage } from "@/net/links";
import type { Customer } from "@/net/records/Customer";
import type { Id } from "@/net/records/Id";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { PdfViewerParams } from "@/screen/PdfViewer/PdfViewer";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { ServicePage } from "../ServicePage/ServicePage";
import { shareProduct } from "../sharing/shareProduct";
import { ComparisonSheet } from "./ComparisonSheet";
import { shareProposal } from "./shareProposal";
import styles from "./InsurancePage.module.css";

export interface InsurancePageParams {
  uri: string;
  /** A value of `shareEntityType`. With `H5`, the header has buttons to compare and to share the product. */
  shareType?: number;
  /** A value of `navRouterType`. With `NONE`, the back arrow closes the screen instead of going back within the page. */
  routerType?: number;
  insurance?: InsuranceProduct;
  showWatermark?: boolean;
}

const { shareEntityType, navRouterType, reservationType } = enumType;
const { ACTION_TYPE_ONLINE_PAY } = reservationType.insActionType;

/** A page of the insurance site, and the handlers for its messages. Products can be viewed without signing in. */
export class InsurancePage extends ServicePage<InsurancePageParams> {
  protected override readonly site = env.kro.insH5;
  protected override readonly keyStepsBack = true;

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      getShare: (proposal) => this.ifSignedIn(() => void shareProposal(this, proposal)),
      getMiniShare: (product) => this.ifSignedIn(() => this.#shareProduct(product)),
      showPdf: (file) => this.#openPdf(file),
      getNewWebview: (product) => this.#openProduct(product),
      insProductReleaseState: ({ releaseState }) => releaseState !== "ON_SALE" && this.closeWithdrawn(),
    };
  }

  constructor(props: InsurancePage["props"]) {
    super(props);
    this.state = { ...this.state, showWatermark: props.showWatermark !== false };
  }

  protected override customerForPage(customer: Customer) {
    return { ...super.customerForPage(customer), phone: customer.mobile };
  }

  protected override onNavigation(canGoBack: boolean): void {
    if (this.props.routerType !== navRouterType.NONE) super.onNavigation(canGoBack);
  }

  #shareProduct({ productId, productName, minPic, categoryId, productLightSpot }: Record<string, unknown>): void {
    const id = asId(productId);
    if (id === undefined) return;
    void shareProduct(this, {
      family: "INS",
      id,
      outId: id,
      name: asString(productName) ?? "",
      property: asId(categoryId),
      text: asString(productLightSpot) ?? "",
      img: asWebAddress(minPic),
      options: 1,
    });
  }

  #openPdf({ fileUrl, fileName, shareData }: Record<string, unknown>): void {
    const address = asWebAddress(fileUrl);
    if (!address) return;
    const params = { title: asString(fileName), shareData: shareDataOf(shareData), showWatermark: true, showShare: true };
    // `URL` encodes the characters that aren't encoded yet.
    this.pushModal(screenName.COMPONENTS_PDF, { ...params, uri: new URL(address).href });
  }

  #openProduct({ productId: rawId, actionType, id, faid }: Record<string, unknown>): void {
    const productId = asId(rawId);
    if (productId === undefined) return;
    const folder = actionType === ACTION_TYPE_ONLINE_PAY ? "/policy/product/" : "/product/";
    const query = { version: DeviceModule.version, id, tokens: this.token, faid, name1: this.state.user?.name1 };
    const uri = insurancePage(folder + encodeURIComponent(productId), query);
    this.pushModal(screenName.SERVICE_ONLINEINS, { uri });
  }

  /** Shares the page on which the product is paid. Its address contains the recommending adviser. */
  #sharePaymentPage(insurance: InsuranceProduct): void {
    const { productName: title, productLightSpot: text = "", minPic: img } = insurance;
    void this.showShare({ title, text, img, url: onlinePaymentUrl(insurance, this.signedIn), options: 1 });
  }

  async #compare({ productId }: InsuranceProduct): Promise<void> {
    const { entId } = this.signedIn.user;
    const { data } = await this.callServer(api.comparisonAvailableProducts, { productId, entId });
    if (!data) return;
    const component = <ComparisonSheet groups={data} onCompare={(others) => this.#openComparison(productId, others)} />;
    this.selector?.showOnBottom({ component, cancelable: true });
  }

  #openComparison(productId: Id, others: Id[]): void {
    this.selector?.hide();
    if (others.length === 0) return;
    const query = { productIds: others.join(","), entId: this.signedIn.user.entId, tokens: this.token };
    this.showModal(screenName.H5SCREEN, { title: "产品对比", source: { uri: insurancePage(`/product/${productId}/compare`, query) } });
  }

  protected override headerRight() {
    const { shareType, insurance } = this.props;
    if (shareType !== shareEntityType.H5 || !insurance) return {};
    const rightItem = (
      <div className={styles.actions}>
        <BaseTouchable className={styles.action} aria-label="对比产品" onPress={() => void this.#compare(insurance)}>
          <img src={screenPictures.product.compare} alt="" />
        </BaseTouchable>
        <BaseTouchable className={styles.action} aria-label="分享" onPress={() => this.#sharePaymentPage(insurance)}>
          <img src={image.icon.share} alt="" />
        </BaseTouchable>
      </div>
    );
    return { rightItem };
  }
}

function shareDataOf(sent: unknown): PdfViewerParams["shareData"] {
  const data = asRecord(sent);
  return data && { text: asString(data.text), img: asWebAddress(data.img), url: asWebAddress(data.url), title: asString(data.title) };
}
