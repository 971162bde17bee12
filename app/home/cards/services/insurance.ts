import { api, enumType, asArray } from "@/common";
import { insuranceTarget } from "@/links/productTarget";
import { mapReply } from "../../engine/mapReply";
import { insuranceParse } from "./insuranceParse";
import { openListOf } from "./openListOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

export const insurance: ServiceFamily<ItemOf<"INS_SERVICE">> = {
  async load({ user: { entId } }) {
    const reply = await api.hotInsurance({ entId, pageNo: 1, pageSize: 3 });
    return mapReply(reply, (products) => insuranceParse(asArray(products).slice(0, 3)));
  },

  targetOf: insuranceTarget,

  openList: openListOf(enumType.productFirstProperty.INS_SERVICE),

  attributesOf: ({ productName, productId, categoryId }) => ({ content_title: productName, action: productId, product_type: categoryId }),
};
