import { api } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult, Paging } from "@/net/call";
import type { PickableCategory, PickableProduct } from "@/net/records/PickableProduct";
import type { PickerRow } from "./Choice";

export interface ChoiceQuery extends Paging {
  /** The text in the search field. */
  keyword: string;
}

type LoadRows = (query: ChoiceQuery, user: User) => Promise<ApiResult<PickerRow[]>>;

/** Loads the rows of a picker. */
export interface ChoiceList {
  list: LoadRows;
  /** Called instead of `list` after the adviser has searched for a text. Missing if `list` can search by itself. */
  search?: LoadRows;
  /** Loads further pages while the adviser scrolls. Other lists load completely. */
  isPaged?: boolean;
  /** Allows a refresh by pulling the list down. */
  canRefresh?: boolean;
}

/** Limits a query to the products that advisers may recommend to customers. */
const offered = { share: true, appSearch: true } as const;

export const allProducts: ChoiceList = {
  list: ({ keyword: _unused, ...page }) => inOneRow(api.getProductCategoryList({ ...offered, ...page })),
  search: ({ keyword: prdName, ...page }) => withCategories(api.getProductListAll({ ...offered, prdName, ...page })),
};

export const productsOf = (firstProperty: number): ChoiceList => ({
  list: ({ keyword: _unused, ...page }) => inOneRow(api.getProductCategoryWithFirstProperty({ ...offered, firstProperty, ...page })),
  search: ({ keyword: prdName, ...page }) =>
    withCategories(api.getProductListWithFirstProperty({ ...offered, prdName, firstProperty, ...page })),
});

async function inOneRow(request: Promise<ApiResult<PickableCategory[]>>): Promise<ApiResult<PickerRow[]>> {
  const { data, ...reply } = await request;
  return { ...reply, data: data?.length ? [data] : [] };
}

async function withCategories(request: Promise<ApiResult<PickableProduct[]>>): Promise<ApiResult<PickerRow[]>> {
  const { data, ...reply } = await request;
  return { ...reply, data: data?.map(({ categoryName, ...product }) => ({ ...product, note: categoryName || "-" })) };
}

export const activities: ChoiceList = {
  async list({ keyword, ...page }) {
    const { data, ...reply } = await api.getActivityList({ name: keyword, scope: "ALL", shareCfg: 1, ...page });
    return { ...reply, data: data?.map(({ no, name }) => ({ id: no, name })) };
  },
  isPaged: true,
};
