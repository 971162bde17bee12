import { api, enumType } from "@/common";
import { classicTarget, configuredTarget } from "@/links/productTarget";
import { recordsOf } from "../parts/recordsOf";
import { investmentParse } from "./investmentParse";
import { openListOf } from "./openListOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const investment: ServiceFamily<ItemOf<"INVEST_SERVICE">> = {
  async load({ token }) {
    const { success, data } = recordsOf(await api.getRecommendProduct({ token }), 3);
    return { success, data: investmentParse(data) };
  },

  targetOf: (product, context) =>
    product.layoutStyleFieldVos?.length ? configuredTarget({ ...product, title: product.name }, context) : classicTarget(product, context),

  openList: openListOf(INVEST_SERVICE, INVEST_SERVICE_NEW),

  attributesOf: ({ name, no, templateId }) => ({ content_title: name, action: no, product_type: templateId }),
};
