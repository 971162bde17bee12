import { api, enumType, screenName } from "@/common";
import { typeOf } from "@/common/productItemModel/ProductFields";
import type { ListedProduct } from "@/links/productTarget";
import type { Product } from "@/net/records/Product";
import { Screen } from "@/uiKit";
import { openProductFile } from "../openProductFile";
import { offerProduct } from "../sharing/offerProduct";
import { loadNewForm, type NewFormProduct } from "./newForm/loadNewForm";
import { NewForm } from "./newForm/NewForm";
import { loadOlderForm } from "./olderForm/loadOlderForm";
import { OlderForm } from "./olderForm/OlderForm";
import { ProductActions } from "./ProductActions";

export interface ProductDetailParams {
  /** As a list shows it. */
  product: ListedProduct;
  /** 0 asks for the older form. */
  newTemplate?: number;
}

interface ProductDetailState {
  product?: NewFormProduct;
  /** How it pays back, in words. Missing until that is known, "" when there is nothing to say. */
  repayWay?: string;
}

const PUBLISHED = 3;

/** An investment product of the classic kind. */
export class ProductDetail extends Screen<ProductDetailParams, ProductDetailState> {
  readonly #isOlderForm = this.props.newTemplate === 0;
  readonly #loadForm = this.#isOlderForm ? loadOlderForm : loadNewForm;

  constructor(props: ProductDetail["props"]) {
    super(props);
    const isInsurance = typeOf(props.product) === enumType.productType.INSURE;
    const title = isInsurance ? props.title : screenName.SCREEN_TITLE[screenName.SERVICE_DETAIL];
    this.inital({ title, scrollEnabled: false, showFooter: true, showWatermark: true });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
    this.untilHad(() => this.#loadRepayWay());
  }

  async #load(): Promise<void> {
    const { data: product } = await this.untilLoaded(this.#loadForm, this.props.product.id);
    if (product?.releaseStatus === PUBLISHED) this.setState({ product });
    else this.showToast("内容已失效！", () => this.back());
  }

  /** Its amounts change with a reservation. What shows stays where they can't be had. */
  readonly #refresh = async (): Promise<void> => {
    const { data: product } = await this.#loadForm(this.props.product.id);
    if (product?.releaseStatus === PUBLISHED) this.setState({ product });
  };

  async #loadRepayWay(): Promise<boolean> {
    const { success, data } = await api.getRepayType({ id: Number(this.props.product.id) });
    this.setState({ repayWay: data?.repayWay ?? "" });
    return success;
  }

  #share({ id, outId, name, property, productReview, smallPic, newTemplate, shareConfigValue }: Product): void {
    void offerProduct(this, {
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
    const { product, repayWay } = this.state;
    if (!product) return null;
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
        repayWay={repayWay}
        openHistory={(netValueList) => this.pushModal(screenName.SERVICE_DETAIL_NETVALUE, { netValueList })}
        openSection={(item) => this.pushModal(screenName.SERVICE_DETAIL_ITEM, { item, productId, productName })}
      />
    );
  }

  override renderModal() {
    const { product } = this.state;
    if (!product) return null;
    const { id, newTemplate } = product;
    return (
      <ProductActions
        product={product}
        onReserve={() => this.showModal(screenName.SERVICE_APPOINT, { productId: id, newTemplate, callback: this.#refresh })}
        onCopy={() => this.pushModal(screenName.SERVICE_MARKETINGCOPY, { id, newTemplate: this.props.newTemplate })}
        onShare={() => this.#share(product)}
      />
    );
  }
}
