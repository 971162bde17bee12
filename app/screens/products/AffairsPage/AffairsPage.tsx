import { api, enumType, env, screenName, asString } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { isKroPlexa } from "@/common/isKro";
import type { User } from "@/common/User";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { AffairsRef } from "@/links/productTarget";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { ServicePage } from "../ServicePage/ServicePage";
import { shareProduct } from "../sharing/shareProduct";

export interface AffairsPageParams {
  uri: string;
  /** If a notice has opened the page, only `id` and `name` are set. The others are loaded when the adviser shares the product. */
  product?: AffairsRef;
}

/** The page of an affairs service, and the handlers for its messages. */
export class AffairsPage extends ServicePage<AffairsPageParams> {
  protected override readonly site = env.kro.h5;

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      getShare: (content) => void this.#shareProduct(content),
      showPdf: (file) => this.#openPdf(file),
      getInformation: (params) => this.pushModal(screenName.SERVICE_INFORMATION, { params }),
      lmPublishStatus: ({ publishStatus }) => publishStatus !== enumType.transactionPublishStatus.ENABLE && this.closeWithdrawn(),
    };
  }

  /** Messages of this site have their type in `name`. */
  protected override nameOf({ name }: PageToAppMessage): string | undefined {
    return asString(name);
  }

  /** Only the first page has a watermark. */
  protected override onNavigation(canGoBack: boolean): void {
    this.setState({ canGoBack, showWatermark: !canGoBack });
  }

  #openPdf({ fileUrl, fileName }: Record<string, unknown>): void {
    const uri = asWebAddress(fileUrl);
    if (uri) this.pushModal(screenName.COMPONENTS_PDF, { title: asString(fileName), uri, showShare: true });
  }

  async #shareProduct(content: Record<string, unknown>): Promise<void> {
    const { user } = this.signedIn;
    if (Object.keys(content).length === 0) return;
    const product = await this.#loadProduct(user);
    if (!product) return;
    const title = asString(content.title);
    const img = asWebAddress(content.img);
    await shareProduct(this, {
      family: "LM",
      ...product,
      title,
      text: isKroPlexa() ? `${user.name}为您推荐了一款产品，点击查看！` : asString(content.text) || title || "",
      img,
      cardImg: product.defaultPictureAddress || img,
      options: 1,
    });
  }

  /**
   * Returns the product with the fields that a share needs, and loads them if they are missing. Without a `product`, its id
   * comes from the page's address.
   */
  async #loadProduct({ entId, id: userId }: User): Promise<(AffairsRef & { name: string }) | undefined> {
    const { product, uri } = this.props;
    if (product?.outId && product.name) return { ...product, name: product.name };
    const id = product?.id ?? new URL(uri).searchParams.get("value");
    return id ? (await this.callServer(api.getBusinessProductDetail, { id, entId, userId })).data : undefined;
  }
}
