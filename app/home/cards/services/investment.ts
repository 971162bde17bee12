import { api, enumType, screenName } from "@/common";
import { recordsOf } from "../parts/recordsOf";
import { investmentParse } from "./investmentParse";
import { listOf } from "./listOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const investment: ServiceFamily<ItemOf<"INVEST_SERVICE">> = {
  load: async ({ token }) => investmentParse(recordsOf(await api.getRecommendProduct({ token }), 3)),

  openItem(product, { context, pushModal }) {
    const { name: title, newTemplate, layoutStyleFieldVos } = product;
    const screen = layoutStyleFieldVos?.length ? screenName.SERVICE_V2_DETAIL : screenName.SERVICE_DETAIL;
    pushModal(screen, { title, product, newTemplate, context });
  },

  openList: listOf(INVEST_SERVICE, INVEST_SERVICE_NEW),

  attributesOf: ({ name, no, templateId }) => ({ content_title: name, action: no, product_type: templateId }),
};
