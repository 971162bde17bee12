/*
 * Loads a product through the call for its form and shows it in the matching layout, with a footer
 * of actions. `#load` reduces the reply to three cases: an error, a product, or a success without
 * a product, which closes the page after a message. Body and footer both read the same query, so
 * they change together after a reload. Opening other screens and sharing stay here; the layouts
 * only receive callbacks.
 */
import { api, enumType, screenName } from "@/common";
import { typeOf } from "@/common/productItemModel/ProductFields";
import type { ListedProduct } from "@/links/productTarget";
import type { ApiResult } from "@/net/call";
import { WITHDRAWN } from "@/net/calls/products";
import type { Product } from "@/net/records/Product";
import { Screen } from "@/uiKit";
import { ClosingContent } from "../ClosingContent/ClosingContent";
import { openProductFile } from "../openProductFile";
import { shareProduct } from "../sharing/shareProduct";
import { NewForm } from "./newForm/NewForm";
import { OlderForm } from "./olderForm/OlderForm";
import { ProductActions } from "./ProductActions";

export interface ProductDetailParams {
  product: ListedProduct;
  /** 0 for a product in the older form. */
  newTemplate?: number;
}

/**
 * The wrapper separates a product that is gone from one that hasn't loaded yet.
 */
interface Loaded {
  /** Missing if it is no longer published. */
  product?: Product;
}

const PUBLISHED = 3;

/** The detail page of a classic investment product. */
export class ProductDetail extends Screen<ProductDetailParams> {
  /**
   * Taken from the parameters, because the form must be known before the request. A missing value
   * means the newer form.
   */
  readonly #isOlderForm = this.props.newTemplate === 0;
  readonly #loaded = this.requiredQuery(() => this.#load());

  constructor(props: ProductDetail["props"]) {
    super(props);
    // The title is set before anything has loaded, so the type comes from the listed product.
    const isInsurance = typeOf(props.product) === enumType.productType.INSURE;
    const title = isInsurance ? props.title : screenName.SCREEN_TITLE[screenName.SERVICE_DETAIL];
    this.inital({ title, scrollEnabled: false, showFooter: true, showWatermark: true });
  }

  async #load(): Promise<ApiResult<Loaded>> {
    const { id } = this.props.product;
    // `data` is split off because a failed reply is returned with another data type.
    const { data, ...reply } = await (this.#isOlderForm ? api.getProductDetail({ value: id }) : api.getProductPage({ id }));
    // A withdrawal continues below as if it were a success. With status 4 on the first load there
    // is no earlier product and the page closes; on a reload the earlier one is kept. `#loaded` is
    // read after the `await`, when the field is certainly set.
    if (!reply.success && reply.code !== WITHDRAWN) return reply;
    // A product that is withdrawn while the adviser is reading stays on the screen.
    const product = data?.releaseStatus === PUBLISHED ? data : this.#loaded.data?.product;
    return { success: true, data: { product } };
  }

  /**
   * An empty review falls back to the standard text as well. In the newer form, a missing or zero
   * `shareConfigValue` becomes 1; other products get no options.
   */
  #share({ id, outId, name, property, productReview, smallPic, newTemplate, shareConfigValue }: Product): void {
    void shareProduct(this, {
      family: "PRODUCT",
      id,
      outId,
      name,
      property,
      text: productReview || `${this.signedIn.user.name}为您推荐了一款产品，点击查看！`,
      img: smallPic,
      options: newTemplate === 1 ? shareConfigValue || 1 : undefined,
    });
  }

  override renderBody() {
    const { data } = this.#loaded;
    // True until a load has succeeded for the first time.
    if (!data) return null;
    const { product } = data;
    if (!product) return <ClosingContent onShown={() => this.showToast("内容已失效！", () => this.back())} />;
    // The same flag has chosen the call, so the layout fits the record.
    if (this.#isOlderForm)
      return (
        <OlderForm
          product={product}
          openAttach={(file) => openProductFile(file, this, Boolean(product.advisorShareConfig))}
          showToast={(text) => this.showToast(text)}
        />
      );
    const { id: productId, name: productName } = product;
    return (
      <NewForm
        product={product}
        openHistory={(netValueList) => this.pushModal(screenName.SERVICE_DETAIL_NETVALUE, { netValueList })}
        openSection={(item) => this.pushModal(screenName.SERVICE_DETAIL_ITEM, { item, productId, productName })}
      />
    );
  }

  override renderModal() {
    const product = this.#loaded.data?.product;
    // No actions are offered while loading or for a product that is gone.
    if (!product) return null;
    // The reservation gets the `newTemplate` of the record, the marketing text that of the
    // parameters, which may be missing.
    const { id, newTemplate } = product;
    return (
      <ProductActions
        product={product}
        onReserve={() => this.showModal(screenName.SERVICE_APPOINT, { productId: id, newTemplate })}
        onCopy={() => this.pushModal(screenName.SERVICE_MARKETINGCOPY, { id, newTemplate: this.props.newTemplate })}
        onShare={() => this.#share(product)}
      />
    );
  }
}
