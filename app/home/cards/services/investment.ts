import { api, enumType, asArray } from "@/common";
import { classicTarget, configuredTarget } from "@/links/productTarget";
import { mapReply } from "../../engine/mapReply";
import { investmentParse } from "./investmentParse";
import { openListOf } from "./openListOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const investment: ServiceFamily<ItemOf<"INVEST_SERVICE">> = {
  async load({ token }) {
    return mapReply(await api.getRecommendProduct({ token }), (products) => investmentParse(asArray(products).slice(0, 3)));
  },

  targetOf: (product, context) =>
    product.layoutStyleFieldVos?.length ? configuredTarget({ ...product, title: product.name }, context) : classicTarget(product, context),

  openList: openListOf(INVEST_SERVICE, INVEST_SERVICE_NEW),

  attributesOf: ({ name, no, templateId }) => ({ content_title: name, action: no, product_type: templateId }),
};
