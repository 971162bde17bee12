import { api } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { Product } from "@/net/records/Product";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen, Setting } from "@/uiKit";
import { OWN_CATEGORY } from "../draft/categoryDraft";
import type { DraftProduct } from "../draft/PlanDraft";

export interface CategoryProductsParams {
  categoryId: number;
  /** The category's current products. */
  products: DraftProduct[];
  onConfirm: (products: DraftProduct[]) => void;
}

interface State {
  /** The newly selected products, in the order of their selection. */
  added: DraftProduct[];
  kept: DraftProduct[];
}

/** Selects the products of a plan's category. */
export class CategoryProducts extends Screen<CategoryProductsParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  constructor(props: CategoryProducts["props"]) {
    super(props);
    this.state = { ...this.state, added: [], kept: props.products };
  }

  #isChecked({ id }: Product): boolean {
    const { added, kept } = this.state;
    return [...added, ...kept].some(({ productId }) => isSameId(productId, id));
  }

  /** Selects or removes a product. A product that is selected again loses the amount that it had. */
  #toggle(product: Product): void {
    const { added, kept } = this.state;
    const isOther = ({ productId }: DraftProduct) => !isSameId(productId, product.id);
    if (this.#isChecked(product)) this.setState({ added: added.filter(isOther), kept: kept.filter(isOther) });
    else this.setState({ added: [...added, toDraftProduct(product)] });
  }

  readonly #confirm = this.submitOnce(async () => {
    this.props.onConfirm([...this.state.added, ...this.state.kept]);
    this.back();
    return true;
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "确定", onPressRight: this.#confirm });
  }

  override renderBody() {
    const { categoryId } = this.props;
    return (
      <FlatList
        api={api.getProductList}
        param={categoryId === OWN_CATEGORY ? {} : { categoryId }}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => (
          <Setting
            type="checkbox"
            left
            item={{ name: item.name, value: item.minAmount, unit: item.currencyUnit }}
            checked={this.#isChecked(item)}
            onCheck={() => this.#toggle(item)}
          />
        )}
        empty={{ title: "暂无产品" }}
      />
    );
  }
}

const toDraftProduct = ({ id, name, minAmount, currencyUnit, newTemplate }: Product): DraftProduct => ({
  id,
  productId: id,
  name,
  minAmount,
  currencyUnit,
  newTemplate,
});
