import { api, enumType, screenName } from "@/common";
import { insuranceProductUrl } from "@/net/links";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { CardContext } from "../../engine/CardPage";
import { recordsOf } from "../parts/recordsOf";
import { insuranceParse } from "./insuranceParse";
import { listOf } from "./listOf";
import type { ServiceFamily } from "./ServiceFamily";
import type { ItemOf } from "./ServiceItem";

const { shareEntityType, navRouterType, reservationType } = enumType;

export const insurance: ServiceFamily<ItemOf<"INS_SERVICE">> = {
  load: async ({ user: { entId } }) => insuranceParse(recordsOf(await api.hotInsurance({ entId, pageNo: 1, pageSize: 3 }), 3)),

  openItem(product, { context, pushModal }) {
    const callback = () => pushModal(screenName.STUDIO_APPOINT);
    pushModal(screenName.SERVICE_ONLINEINS, { ...pageOf(product, context), insurance: product, callback });
  },

  openList: listOf(enumType.productFirstProperty.INS_SERVICE),

  attributesOf: ({ productName, productId, categoryId }) => ({ content_title: productName, action: productId, product_type: categoryId }),
};

/** A product that is paid online has a page of its own, which reads from the end of its address who recommends it. */
function pageOf({ productId, actionType, productDetailUrl }: InsuranceProduct, context: CardContext) {
  const { entId, id, name } = context.user;
  if (actionType === reservationType.insActionType.ACTION_TYPE_ONLINE_PAY && productDetailUrl) {
    const reference = encodeURIComponent([entId, id, productId, name].join("|"));
    return { uri: productDetailUrl + reference, shareType: shareEntityType.H5, routerType: navRouterType.FALLBACK };
  }
  return { uri: insuranceProductUrl(productId, context), shareType: shareEntityType.NONE, routerType: navRouterType.NONE };
}
