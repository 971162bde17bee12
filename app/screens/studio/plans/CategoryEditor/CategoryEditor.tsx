/*
 * Holds a draft of one category and changes it only in its own state until the adviser saves. The
 * fields, the product rows and the two lists opened from here all feed their changes into that
 * draft. Each render derives the limit, the remaining amount and whether saving is allowed from
 * the draft and the props. Saving hands the draft to `onConfirm` and closes the screen. Subclasses
 * supply the starting state and may add content at the end.
 */
import type { ReactNode } from "react";
import { screenName } from "@/common";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Button, HSpaceing, Screen } from "@/uiKit";
import { pointsOf, inTenThousands } from "../draft/basisPoints";
import { canSaveCategory, withMinimumAmounts, limitInPoints, withCategory, type CategoryLimit } from "../draft/categoryDraft";
import type { DraftCategory } from "../draft/PlanDraft";
import { remainingYuan } from "../draft/productAmounts";
import { CategoryFields } from "./CategoryFields";
import { ProductRow } from "./ProductRow";
import { RatioCard } from "./RatioCard";
import styles from "./CategoryEditor.module.css";

interface State {
  draft: DraftCategory;
  /** Whether the adviser has picked a category. Products can be added only then. */
  isChosen: boolean;
}

interface EditorParams extends CategoryLimit {
  /**
   * Receives the finished draft on saving. `CategoryEdit` also calls its own variant without a
   * category.
   */
  onConfirm: (category: DraftCategory) => void;
}

/** Edits a category's share of a plan, and the amounts of its products. */
export class CategoryEditor<Params extends EditorParams> extends Screen<Params, State> {
  constructor(props: ScreenProps & Params, start: State) {
    super(props);
    // Adds to the state that `Screen` has set up instead of replacing it.
    this.state = { ...this.state, ...start };
  }

  #change(changes: Partial<DraftCategory>): void {
    // Builds on the latest draft, so that several changes before the next render don't overwrite
    // each other.
    this.setState(({ draft }) => ({ draft: { ...draft, ...changes } }));
  }

  #pickCategory(): void {
    this.pushModal(screenName.STRATEGY_CATEGORY_LIST, {
      // Sets the category and `isChosen` in one update. `withCategory` also decides what becomes
      // of the name and the products.
      onSelect: (category) => this.setState(({ draft }) => ({ draft: withCategory(draft, category), isChosen: true })),
    });
  }

  #pickProducts(): void {
    const { categoryId, assetsProduct: products } = this.state.draft;
    // The list of products returns a complete selection, which replaces the current one.
    const onConfirm = (assetsProduct: DraftCategory["assetsProduct"]) => this.#change({ assetsProduct });
    this.pushModal(screenName.STRATEGY_CATEGORY_PRODUCT_LIST, { categoryId, products, onConfirm });
  }

  #enterAmount(index: number, amount: string): void {
    const { assetsProduct } = this.state.draft;
    // `with` copies the array and throws if the index is out of range. The amount is stored as
    // typed, as text.
    this.#change({ assetsProduct: assetsProduct.with(index, { ...assetsProduct[index]!, amount }) });
  }

  async #removeProduct(index: number): Promise<void> {
    // Remembers the product itself and not its index, because the draft may have changed by the
    // time the adviser answers.
    const product = this.state.draft.assetsProduct[index];
    if (!(await this.confirm("确定要删除该产品吗？"))) return;
    this.#change({ assetsProduct: this.state.draft.assetsProduct.filter((other) => other !== product) });
  }

  readonly #save = this.submitOnce(async () => {
    // The caller gets the draft after `withMinimumAmounts`, so its amounts can differ from those
    // in the state. The screen closes only after `onConfirm` has returned.
    this.props.onConfirm(withMinimumAmounts(this.state.draft));
    this.back();
    return true;
  });

  override renderHeader() {
    // Depends on the limit in the props as well as on the draft, so it is worked out anew for each
    // render.
    const canSave = canSaveCategory(this.state.draft, this.props);
    return this.headerWith({ rightTitle: "保存", rightState: canSave, onPressRight: this.#save });
  }

  /** Renders additional content at the end of the page. */
  protected renderEnd(): ReactNode {
    return null;
  }

  override renderBody() {
    const { draft, isChosen } = this.state;
    const { totalAmount } = this.props;
    // The share is compared with its limit in points. With 333.4 out of 1000, a ratio of 33.35 is
    // too much, while 33.349 still fits.
    const maxPoints = limitInPoints(this.props);
    return (
      <>
        <RatioCard ratio={draft.ratio} maxPoints={maxPoints} totalAmount={totalAmount} onChange={(ratio) => this.#change({ ratio })} />
        <CategoryFields
          draft={draft}
          isChosen={isChosen}
          isTooMuch={pointsOf(draft.ratio) > maxPoints}
          onPick={() => this.#pickCategory()}
          onChange={(changes) => this.#change(changes)}
        />
        {HSpaceing}
        {draft.assetsProduct.map((product, index) => (
          <ProductRow
            key={`${product.productId}-${index}`}
            product={product}
            onChange={(amount) => this.#enterAmount(index, amount)}
            onRemove={() => void this.#removeProduct(index)}
          />
        ))}
        {HSpaceing}
        <Button full theme="light" enable={isChosen} onPress={() => this.#pickProducts()}>
          添加产品
        </Button>
        <RemainingAmount yuan={remainingYuan(draft, totalAmount)} />
        {this.renderEnd()}
      </>
    );
  }
}

/** Shows how much of the category's share is left for products. It is unknown if a product is in a foreign currency. */
function RemainingAmount({ yuan }: { yuan?: number }) {
  // Only `undefined` means unknown. A remainder of 0 is shown as 0.00.
  if (yuan === undefined) return HSpaceing;
  // 1,950,000 yuan become 195.00. The sign is read from this text, so the mark for a negative
  // remainder agrees with the number on the screen.
  const amount = inTenThousands(yuan);
  return (
    <p className={styles.left} data-over={Number(amount) < 0}>
      剩余配置金额 {amount} 万元
    </p>
  );
}
