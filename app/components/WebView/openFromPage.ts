import { asWebAddress } from "@/common/asWebAddress";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { PageToAppMessage } from "./messages";

const { MODEL } = enumType.showType;

const openingTypes: ReadonlySet<string> = new Set([
  "hyperlink",
  "img",
  "openWebPage",
  "showPdf",
  "getShare",
  "getMiniShare",
  "selectCustomer",
  "getReservationList",
  "getNewWebview",
  "getInformation",
  "goToProductDetail",
  "call",
  "loadMore",
  "onInfoClick",
  "onPosterClick",
  "underwriteFiles",
  "pdf",
  "video",
  "product",
  "transaction",
  "ins",
]);

/** Returns true if the message makes the web view or its owner open something over the screen. */
export const opensSomething = ({ type }: PageToAppMessage): boolean => openingTypes.has(type);

/** Returns true if something covers the page. The page may not open anything then, because that would appear over the adviser's work. */
export const isCovered = (frame: Element | null): boolean => Boolean(frame?.closest("[inert]"));

/** Opens a link of a page in the app. Ignores all but web addresses. */
export function openLink(url: unknown): void {
  const uri = asWebAddress(url);
  if (!uri) return;
  const name = screenName.H5SCREEN;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, title: "", source: { uri } }));
}

/** Opens the pictures of a page in the gallery, starting with the one that was tapped. */
export function openPictures({ uris, index }: { uris?: unknown; index?: unknown }): void {
  const given: unknown[] = Array.isArray(uris) ? uris : [];
  const touched = asWebAddress(given[Number(index) || 0]);
  const images = given.map(asWebAddress).filter((uri) => uri !== undefined);
  if (!touched) return;
  const name = screenName.GALLERY;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, images, index: images.indexOf(touched) }));
}
