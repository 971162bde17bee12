import { api, enumType, asArray } from "@/common";
import { affairsTarget } from "@/links/productTarget";
import { mapReply } from "../../engine/mapReply";
import { openListOf } from "./openListOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

export const transaction: ServiceFamily<ItemOf<"TRANSACTION_SERVICE">> = {
  async load({ user: { entId, id: userId } }) {
    const reply = await api.queryRecommond({ entId, userId, pageNo: 1, pageSize: 3, toChannel: 1 });
    return mapReply(reply, (products) =>
      asArray(products)
        .slice(0, 3)
        .map((data) => ({ serviceType: "TRANSACTION_SERVICE", type: "TRANSACTION", data })),
    );
  },

  targetOf: affairsTarget,

  openList: openListOf(enumType.productFirstProperty.TRANSACTION_SERVICE),

  attributesOf: ({ name, id, typeId }) => ({ content_title: name, action: id, product_type: typeId }),
};
