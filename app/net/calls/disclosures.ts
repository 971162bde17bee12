import { returnsList, type Paging, v2 } from "../call";
import type { Id } from "../records/Id";
import type { Notice } from "../records/Notice";
import type { Disclosure, ProductDisclosure } from "../records/ProductDisclosure";

export const disclosures = {
  /** Returns the disclosures of one product or of all. For a layout-configured product, pass its `productNo` instead of a `productId`. */
  getPrdDisclosure: returnsList(
    v2<{ productNo?: string; productId?: Id } & Paging, ProductDisclosure[]>("pdc", "pdc.advisor.productdisclosure"),
  ),
  searchPrdDisclosure: returnsList(
    v2<{ productName?: string } & Paging, ProductDisclosure[]>("webApi", "pdc.advisor.searchproductdisclosure"),
  ),
  getPrdDisclosureDetail: v2<{ id: Id }, Disclosure>("pdc", "pdc.advisor.disclosuredetail"),
  getNewPrdDisclosureDetail: v2<{ no: Id }, Disclosure>("npdcWeb", "npdc.product.message.disclosure"),
  searchNotice: returnsList(v2<Paging, Notice[]>("webApi", "webapi.advisor.searchnotice")),
};
