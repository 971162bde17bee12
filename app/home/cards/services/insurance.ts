import { api, enumType } from "@/common";
import { insuranceTarget } from "@/links/productTarget";
import { recordsOf } from "../parts/recordsOf";
import { insuranceParse } from "./insuranceParse";
import { openListOf } from "./openListOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

export const insurance: ServiceFamily<ItemOf<"INS_SERVICE">> = {
  async load({ user: { entId } }) {
    const { success, data } = recordsOf(await api.hotInsurance({ entId, pageNo: 1, pageSize: 3 }), 3);
    return { success, data: insuranceParse(data) };
  },

  targetOf: insuranceTarget,

  openList: openListOf(enumType.productFirstProperty.INS_SERVICE),

  attributesOf: ({ productName, productId, categoryId }) => ({ content_title: productName, action: productId, product_type: categoryId }),
};
