import { asWebAddress } from "@/common/asWebAddress";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { PageToAppMessage } from "./messages";

const { MODEL } = enumType.showType;

const opening: ReadonlySet<string> = new Set([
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

/** Whether the page asks for something that comes over its screen, by the web view or by its owner. */
export const opensSomething = ({ type }: PageToAppMessage): boolean => opening.has(type);

/** A page beneath other screens would open things over the adviser's work, one after the other. */
export const isOutOfReach = (frame: Element | null): boolean => Boolean(frame?.closest("[inert]"));

/** Opens a link of a page within the app; only addresses of the web. */
export function openLink(url: unknown): void {
  const uri = asWebAddress(url);
  if (!uri) return;
  const name = screenName.H5SCREEN;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, title: "", source: { uri } }));
}

/** Opens the pictures of a page, beginning with the one that was touched. */
export function openPictures({ uris, index }: { uris?: unknown; index?: unknown }): void {
  const given: unknown[] = Array.isArray(uris) ? uris : [];
  const touched = asWebAddress(given[Number(index) || 0]);
  const images = given.map(asWebAddress).filter((uri) => uri !== undefined);
  if (!touched) return;
  const name = screenName.GALLERY;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, images, index: images.indexOf(touched) }));
}
