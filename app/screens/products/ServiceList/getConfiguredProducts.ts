/*
 * Loads products in three dependent steps: a fixed code gives the layout's id, that id and the
 * template give the fields, and the fields go into the request for the products. A failure in
 * either of the first two steps ends the chain with its message and code.
 */
import { api, enumType } from "@/common";
import type { ApiResult, Paging } from "@/net/call";
import type { ConfiguredProduct } from "@/net/records/ConfiguredProduct";
import type { Id } from "@/net/records/Id";
import type { LayoutField } from "@/net/records/LayoutField";
import { dependsOn } from "@/net/sourceCalls";
import { services } from "@/store";

interface Query extends Paging {
  categoryId: Id;
  templateId: Id;
}

interface LaidOutProduct {
  product: ConfiguredProduct;
  invStyleRes: LayoutField[];
}

/** Loads a page of products with the layout of their cards. Fails if there is no layout, because the cards need it. */
export async function getConfiguredProducts(query: Query): Promise<ApiResult<LaidOutProduct[]>> {
  // Has to stay ahead of the first `await`. If the layout fails, the product call is never made
  // and couldn't report itself as a source.
  dependsOn("getNewProductList");
  const layout = await services.npdc.getLayoutByCode(enumType.schemeObjectKey.CONSULTANT_SERVICE_LIST);
  if (!layout.success || !layout.data) return failed(layout);
  const fields = await services.npdc.getLayoutUiByTemplateIdAndLayoutId(query.templateId, layout.data.layoutId);
  if (!fields.success || !fields.data) return failed(fields);

  const invStyleRes = fields.data;
  const spQueryFieldDtos = invStyleRes.map(({ fieldKey, hide, objNo }) => ({ fieldKey, hide, objNo }));
  const page = await api.getNewProductList({ ...query, spQueryFieldDtos });
  // On a failed reply `data` stays undefined, and the reply's other values pass through.
  return { ...page, data: page.data?.map((product) => ({ product, invStyleRes })) };
}

const failed = ({ msg, code }: ApiResult) => ({ success: false, msg, code });
