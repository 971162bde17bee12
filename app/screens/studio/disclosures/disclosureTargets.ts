import { api, enumType, screenName } from "@/common";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Id } from "@/net/records/Id";

/** Returns true for layout-configured products, which have a number instead of an id. Some records contain `firstProperty` as text. */
export const isLayoutConfigured = (firstProperty: unknown): boolean =>
  Number(firstProperty) === enumType.productFirstProperty.INVEST_SERVICE_NEW;

export const disclosureTarget = (disclosureId: Id, firstProperty?: number) =>
  screenToOpen(screenName.STUDIO_DISCLOSURE_DETAIL, { disclosureId, firstProperty });

/** Returns the target that lists all reservations of a product, regardless of their status. */
export const investorsTarget = (productId: Id, firstProperty?: number) =>
  screenToOpen(screenName.STUDIO_APPOINT, {
    api: api.getMyReservation,
    param: isLayoutConfigured(firstProperty) ? { productNo: String(productId) } : { productId },
    showMiniBar: false,
    showAttachment: false,
  });
