import { enumType } from "@/common/enumType";
import { asId, asNumber, asString } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { SignedIn, MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { affairsProductUrl, insuranceProductUrl } from "@/net/links";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";
import type { Service } from "@/net/records/Service";

const { productFirstProperty, shareEntityType, navRouterType, reservationType } = enumType;

/** Returns the screen for a service of any family. */
export function productTarget(service: Service, context: SignedIn): ScreenToOpen {
  switch (service.firstProperty) {
    case productFirstProperty.TRANSACTION_SERVICE:
      return affairsTarget(service, context);
    case productFirstProperty.INS_SERVICE:
      return insuranceTarget(service, context);
    case productFirstProperty.INVEST_SERVICE_NEW:
      return configuredTarget({ no: service.no, templateId: service.property }, context);
    default:
      return classicTarget(service, context);
  }
}

/** An investment product of the classic kind. Its page loads the other fields. */
export type ListedProduct = Pick<Product, "id"> & Partial<Pick<Product, "name" | "property" | "categoryProperty" | "smallPic">>;

/** `newTemplate` may be a number or its text, because links and push messages only contain texts. */
export function classicTarget(
  { newTemplate, ...product }: ListedProduct & { newTemplate?: unknown },
  context?: MaybeSignedIn,
): ScreenToOpen {
  return screenToOpen(screenName.SERVICE_DETAIL, {
    title: product.name,
    product,
    newTemplate: asNumber(newTemplate),
    context,
  });
}

/** Returns the screen for the product that a message is about, or undefined if it names none. */
export function messageProductTarget(
  { id: rawId, name, newTemplate }: { id?: unknown; name?: unknown; newTemplate?: unknown },
  context: MaybeSignedIn,
): ScreenToOpen | undefined {
  const id = asId(rawId);
  return id === undefined ? undefined : classicTarget({ id, name: asString(name), newTemplate }, context);
}

/** Returns the screen for a product with a layout of its own. The parameters are external data and may have any type. */
export function configuredTarget(
  { no, templateId, title }: { no?: unknown; templateId?: unknown; title?: unknown },
  context?: MaybeSignedIn,
): ScreenToOpen {
  const product = { no: String(no ?? ""), templateId: asId(templateId) ?? "" };
  return screenToOpen(screenName.SERVICE_V2_DETAIL, { title: asString(title) || "产品详情", product, context });
}

/** An affairs service. Its page loads the other fields. */
export type AffairsRef = Pick<AffairsProduct, "id"> & Partial<Pick<AffairsProduct, "name" | "outId" | "defaultPictureAddress">>;

export function affairsTarget(product: AffairsRef, context: SignedIn): ScreenToOpen {
  const uri = affairsProductUrl(product, context);
  return screenToOpen(screenName.SERVICE_TRANSACTION_DETAIL, { title: product.name, product, context, uri });
}

/** Returns the screen for an insurance in a list of services. */
export const insuranceTarget = (insurance: InsuranceProduct, context: SignedIn): ScreenToOpen =>
  screenToOpen(screenName.SERVICE_ONLINEINS, { ...pageOf(insurance, context), insurance });

/**
 * Returns the screen for an insurance outside the lists of services, for example in a notice. The screen shows the
 * standard page, even if customers pay for the product online. Its back arrow first goes back within the page.
 */
export const namedInsuranceTarget = ({ productId }: Pick<InsuranceProduct, "productId">, context: SignedIn): ScreenToOpen =>
  screenToOpen(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(productId, context) });

function pageOf(insurance: InsuranceProduct, context: SignedIn) {
  const { productId, actionType, productDetailUrl } = insurance;
  if (actionType === reservationType.insActionType.ACTION_TYPE_ONLINE_PAY && productDetailUrl) {
    return { uri: onlinePaymentUrl(insurance, context), shareType: shareEntityType.H5, routerType: navRouterType.FALLBACK };
  }
  return { uri: insuranceProductUrl(productId, context), shareType: shareEntityType.NONE, routerType: navRouterType.NONE };
}

/** Returns the address of a product that is paid online. The page reads the recommending adviser from the end of this address. */
export function onlinePaymentUrl({ productId, productDetailUrl = "" }: InsuranceProduct, { user }: SignedIn): string {
  return productDetailUrl + encodeURIComponent([user.entId, user.id, productId, user.name].join("|"));
}
