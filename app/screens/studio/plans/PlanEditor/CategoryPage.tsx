import { image } from "@/common/image";
import { Button, HSpaceing, Image, Setting } from "@/uiKit";
import { numberIn } from "../draft/basisPoints";
import type { DraftProduct } from "../draft/PlanDraft";

interface Props {
  products: readonly DraftProduct[];
  onOpen: (product: DraftProduct) => void;
  onEdit: () => void;
}

/** A category's products with their amounts, and the way to its editor. */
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

const amountText = ({ amount, currencyUnit = "" }: DraftProduct): string => (numberIn(amount) ? `${amount}${currencyUnit}` : "金额未填写");

const { addCategory, addCategoryDisable } = image.strategy;

export const AddCategory = ({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) => (
  <>
    {HSpaceing}
    <Button
      full
      theme="light"
      enable={isEnabled}
      icon={<Image source={isEnabled ? addCategory : addCategoryDisable} style={{ width: 20, height: 20 }} />}
      onPress={onPress}
    >
      添加分类
    </Button>
    {HSpaceing}
  </>
);
