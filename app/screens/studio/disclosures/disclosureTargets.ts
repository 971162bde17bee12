import { api, enumType, screenName } from "@/common";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Id } from "@/net/records/Id";

/** Layout-configured products are known by their numbers. Records may tell the family as text. */
export const isLayoutConfigured = (firstProperty: unknown): boolean =>
  Number(firstProperty) === enumType.productFirstProperty.INVEST_SERVICE_NEW;

export const disclosureTarget = (disclosureId: Id, firstProperty?: number) =>
  screenToOpen(screenName.STUDIO_DISCLOSURE_DETAIL, { disclosureId, firstProperty });

/** What has been reserved of a product, in all states at once. */
export const investorsTarget = (productId: Id, firstProperty?: number) =>
  screenToOpen(screenName.STUDIO_APPOINT, {
    api: api.getMyReservation,
    param: isLayoutConfigured(firstProperty) ? { productNo: String(productId) } : { productId },
    showMiniBar: false,
    showAttachment: false,
  });
