import { parseAmount } from "@/common/parseAmount";
import { Button, HSpaceing, Setting } from "@/uiKit";
import type { DraftProduct } from "../draft/PlanDraft";

interface Props {
  products: readonly DraftProduct[];
  onOpen: (product: DraftProduct) => void;
  onEdit: () => void;
}

/** A category's products with their amounts, and a button that opens its editor. */
export const CategoryPage = ({ products, onOpen, onEdit }: Props) => (
  <>
    {products.map((product, index) => (
      <Setting key={index} type="button" item={{ name: product.name, value: amountText(product) }} onPress={() => onOpen(product)} />
    ))}
    {HSpaceing}
    <Button full theme="light" onPress={onEdit}>
      编辑分类
    </Button>
    {HSpaceing}
  </>
);

const amountText = ({ amount, currencyUnit = "" }: DraftProduct): string =>
  parseAmount(amount) ? `${amount}${currencyUnit}` : "金额未填写";
