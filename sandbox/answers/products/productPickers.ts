import { enumType } from "@/common/enumType";
import type { products } from "@/net/calls/products";
import type { PickableCategory, PickableProduct } from "@/net/records/PickableProduct";
import type { State } from "../../seed";
import type { Product, ProductCategory } from "../../seed/products";
import { isListed } from "../../selectors/products";
import { answersFor } from "../answersFor";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** The products that advisers can recommend to customers. These lists are returned in full, without paging. */
export const productPickers = answersFor<typeof products>({
  getProductCategoryList: (_sent, { state }) => pickableCategories(state),
  getProductCategoryWithFirstProperty: ({ firstProperty }, { state }) => pickableCategories(state, firstProperty),
  getProductListAll: ({ prdName }, { state }) => productsNamed(prdName, pickableCategories(state)),
  getProductListWithFirstProperty: ({ prdName, firstProperty }, { state }) =>
    productsNamed(prdName, pickableCategories(state, firstProperty)),
});

function pickableCategories({ categories, products: all }: State, family?: unknown): PickableCategory[] {
  const isWanted = ({ visible, firstProperty }: ProductCategory) => visible && (family === undefined || isOfFamily(firstProperty, family));
  return categories.filter(isWanted).map(({ id, name }) => ({
    name,
    prds: all.filter((product) => product.categoryId === id && isListed(product)).map(pickable),
  }));
}

/** The app sends `INVEST_SERVICE` for both families of investments. */
const isOfFamily = (family: number, requested: unknown) =>
  family === Number(requested) || (family === INVEST_SERVICE_NEW && Number(requested) === INVEST_SERVICE);

const pickable = ({ id, no, name, family: firstProperty }: Product): PickableProduct => ({ id: no ?? id, name, firstProperty });

const productsNamed = (text = "", categories: PickableCategory[]) =>
  categories.flatMap(({ name: categoryName, prds = [] }) =>
    prds.filter(({ name }) => name.includes(text)).map((product) => ({ ...product, categoryName })),
  );
