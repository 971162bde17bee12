import { returnsList, type NoParams, type Paging, v1, v2, type WithToken } from "../call";
import type { FileRecord } from "../records/FileRecord";
import type { ByValue, Id } from "../records/Id";
import type { NetValue } from "../records/NetValue";
import type { FamilyPickerQuery, PickableCategory, PickableProduct, ProductPickerQuery } from "../records/PickableProduct";
import type { Product } from "../records/Product";
import type { ProductCategory } from "../records/ProductCategory";
import type { RelatedProducts } from "../records/RelatedProducts";
import type { Repayment } from "../records/Repayment";

interface ProductQuery extends Paging {
  entId?: number;
  /** If missing, products of all categories are returned. */
  categoryId?: Id;
  productName?: string;
}

interface RepaymentQuery {
  productId: Id;
  signAmount: number | string;
  /** "YYYY-MM-DD". */
  payDate: string;
}

interface NetValueQuery {
  productId: Id;
  type?: number | string;
  /** "YYYY-MM-DD", like `endDate`. */
  beginDate?: string;
  endDate?: string;
}

interface RelatedProductRef {
  /** A value of `productFirstProperty`. */
  firstProperty: number;
  prdId: Id;
}

/** The `code` of the reply if a classic product has been withdrawn. */
export const WITHDRAWN = 100006;

/** Investment products of the classic kind. `configuredProducts.ts` has the calls for those that are laid out on the server. */
export const products = {
  categoryList: v2<Paging, { list?: ProductCategory[] }>("pdc", "pdc.web.prdcategory.list"),
  getPrdCategoryList: v2<{ firstProperty: number }, { list?: ProductCategory[] }>("pdc", "pdc.saas.prdcategory.list"),
  getProductList: returnsList(v1<ProductQuery, Product[]>("/advisor/selectByCategoryWithScope.json")),
  /** For products whose `newTemplate` isn't 0. The reply's `code` may be `WITHDRAWN`, like that of `getProductDetail`. */
  getProductPage: v2<{ id: Id }, Product>("pdc", "pdc.product.advisorproductpage"),
  /** Takes the product's id as `id` or as `value`. */
  getProductDetail: v1<{ id: Id } | ByValue, Product>("/advisor/productDetail.json"),
  getProductDetailByOutId: v2<{ outId: string }, Product>("pdc", "pdc.product.advisorproductpagebyoutid"),
  getRepayType: v2<{ id: number }, { repayWay?: string }>("pdc", "pdc.product.getrepayway"),
  /** Returns the expected income in yuan. */
  calcuIncome: v2<RepaymentQuery, number>("pdc", "pdc.advisor.calcuIncome"),
  calcuRepay: returnsList(v2<RepaymentQuery & Paging, Repayment[]>("pdc", "pdc.advisor.calcuRepay")),
  getProductAttach: v1<{ productId: Id; type: Id } & Paging, { attachList?: FileRecord[] }>("/advisor/productAttachs.json"),
  getProductAnnouncement: returnsList(v1<ByValue & Paging, FileRecord[]>("/advisor/productAnnouncement.json")),
  /** Returns the oldest value first. */
  getNetValue: returnsList(v1<NetValueQuery, NetValue[]>("/common/product/listPrdNetValueBySection.json")),
  getHistoryNetValue: v1<ByValue & Paging, { totalCount?: number; list?: NetValue[] }>("/common/product/listPrdNetValue.json"),
  /** Returns the amount that can still be reserved. If `data` is missing, there is no limit. */
  getQuota: v1<ByValue, number>("/common/product/getQuota.json"),
  /** Returns one section as HTML. `type` is a value of `productTailType`. */
  getTailLinkDes: v1<{ productId: Id; type: string }, string>("/investor/tailLinkDesc.json"),
  /** Returns a sum of bits. The bit with the value 2 means that a customer's risk level has to match the product's. */
  productReservationConfig: v1<NoParams, number>("/advisor/myReserveProductCfg.json"),
  relatedProductList: v1<{ searchList: RelatedProductRef[] }, RelatedProducts>("/common/product/relatedProductList.json"),
  getRecommendProduct: returnsList(v1<WithToken, Product[]>("/advisor/recommendProduct.json")),
  getProductCategoryList: returnsList(v2<ProductPickerQuery, PickableCategory[]>("pdc", "pdc.product.prdcatelist")),
  getProductListAll: returnsList(v2<ProductPickerQuery, PickableProduct[]>("pdc", "pdc.product.prdListAll")),
  getProductCategoryWithFirstProperty: returnsList(
    v2<FamilyPickerQuery, PickableCategory[]>("pdc", "pdc.product.prdcatelist.firstproperty"),
  ),
  getProductListWithFirstProperty: returnsList(v2<FamilyPickerQuery, PickableProduct[]>("pdc", "pdc.product.prdListWithFirstProperty")),
};
