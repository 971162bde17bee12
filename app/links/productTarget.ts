import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { affairsProductUrl, insuranceProductUrl, type SignedIn } from "@/net/links";
import type { Id } from "@/net/records/Id";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Service } from "@/net/records/Service";

const { productFirstProperty, shareEntityType, navRouterType, reservationType } = enumType;

/** The screen that shows a service of any family. */
export function productTarget(service: Service, context: SignedIn): ScreenToOpen {
  switch (service.firstProperty) {
    case productFirstProperty.TRANSACTION_SERVICE:
      return affairsTarget(service, context);
    case productFirstProperty.INS_SERVICE:
      return insuranceTarget(service, context);
    case productFirstProperty.INVEST_SERVICE_NEW: {
      const { no, property: templateId } = service;
      return screenToOpen(screenName.SERVICE_V2_DETAIL, { title: "产品详情", product: { no, templateId }, context });
    }
    default: {
      const { name: title, newTemplate } = service;
      return screenToOpen(screenName.SERVICE_DETAIL, { title, product: service, newTemplate, context });
    }
  }
}

/** Its page knows the rest. */
interface AffairsRef {
  id: Id;
  outId?: Id;
  name?: string;
}

export function affairsTarget(product: AffairsRef, context: SignedIn): ScreenToOpen {
  const uri = affairsProductUrl(product, context);
  return screenToOpen(screenName.SERVICE_TRANSACTION_DETAIL, { title: product.name, product, context, uri });
}

export const insuranceTarget = (insurance: InsuranceProduct, context: SignedIn): ScreenToOpen =>
  screenToOpen(screenName.SERVICE_ONLINEINS, { ...pageOf(insurance, context), insurance });

/** A product that is paid online has a page of its own, which reads from the end of its address who recommends it. */
function pageOf({ productId, actionType, productDetailUrl }: InsuranceProduct, context: SignedIn) {
  const { entId, id, name } = context.user;
  if (actionType === reservationType.insActionType.ACTION_TYPE_ONLINE_PAY && productDetailUrl) {
    const reference = encodeURIComponent([entId, id, productId, name].join("|"));
    return { uri: productDetailUrl + reference, shareType: shareEntityType.H5, routerType: navRouterType.FALLBACK };
  }
  return { uri: insuranceProductUrl(productId, context), shareType: shareEntityType.NONE, routerType: navRouterType.NONE };
}
