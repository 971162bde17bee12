import { returnsList, type Paging, v2 } from "../call";
import type { ConfiguredProduct, ConfiguredProductAbstract, ConfiguredProductDetail } from "../records/ConfiguredProduct";
import type { Id } from "../records/Id";
import type { LayoutField } from "../records/LayoutField";
import type { LayoutModel } from "../records/LayoutModel";
import type { Product } from "../records/Product";
import type { ProductSection, SectionField } from "../records/ProductSection";

interface LayoutRef {
  templateId: Id;
  layoutId: Id;
}

interface ConfiguredProductQuery extends Paging {
  categoryId: Id;
  templateId: Id;
  /** The fields that the rows will contain. */
  spQueryFieldDtos: Pick<LayoutField, "fieldKey" | "hide" | "objNo">[];
}

interface AbstractQuery {
  productNo: string;
  templateId: Id;
  summaryLayoutFields: Omit<LayoutField, "hide">[];
}

interface SectionQuery {
  no: string;
  /** The `modelId` of the section's `LayoutModel`. */
  moduleTypeId: Id;
  templateId: Id;
  /** The page number, from 1, for a section with pages. */
  start?: number;
  pageSize?: number;
}

/** Investment products whose lists and details are laid out on the server, and their layouts. */
export const configuredProducts = {
  /** `code` is a value of `schemeObjectKey`. */
  getLayoutIdByCode: v2<{ code: string }, { layoutId: Id }>("npdcAdmin", "npdc.layout.querybycode"),
  /** Not declared with `returnsList(…)`, because layouts are loaded only once: a missing one must not be stored as an empty one. */
  getLayoutUi: v2<LayoutRef, LayoutField[]>("npdcAdmin", "npdc.layout.uiquery"),
  getLayoutConfig: returnsList(v2<LayoutRef, LayoutModel[]>("npdcAdmin", "npdc.layout.detialconfigquery")),
  getNewProductList: returnsList(v2<ConfiguredProductQuery, ConfiguredProduct[]>("npdcWeb", "npdc.product.app.list")),
  getProductDetailByProductNo: v2<{ no: string }, ConfiguredProductDetail>("npdcWeb", "npdc.product.base.detail"),
  /** Returns whether the adviser may see the product. */
  getProductVisibleStatus: v2<[no: string], boolean>("npdcWeb", "npdc.product.visible", { record: (no) => ({ no }) }),
  getAppProductDetailTogether: v2<[no: string], ConfiguredProductDetail>("npdcWeb", "npdc.product.detail.together", {
    record: (no) => ({ no }),
  }),
  getAppProductDetail: v2<AbstractQuery, ConfiguredProductAbstract>("npdcWeb", "npdc.product.app.abstract", { isValueConfigured: true }),
  getServiceModule: v2<SectionQuery, ProductSection>("npdcWeb", "npdc.product.app.select"),
  getServiceDetailModuleObj: returnsList(v2<{ pageCode: string }, SectionField[]>("objWeb", "obj.profield.selectshowjson")),
  getProductRecommandDetail: v2<{ no: string }, Product>("npdcWeb", "npdc.product.recommend.detail"),
};
