import { decodeEscapes } from "@/common/decodeEscapes";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";

/**
 * Returns whether a page was uploaded by an adviser instead of the enterprise: a file in the object storage, or the page
 * that shows the articles there. Both may have the same origin as the enterprise's own pages.
 */
export function isUploadedPage(address: string): boolean {
  const { cdn, endpoint } = env.aliyun;
  const places = [cdn, `${endpoint}/oss`, env.kro.baseH5 + enumType.SharePage.ASSISTANT];
  const page = placeOf(address);
  // An address with an escaped "../" counts as uploaded, because some servers would open the storage for it. The
  // enterprise's own pages have none.
  return page.includes("/../") || places.some((place) => URL.canParse(place) && page.startsWith(placeOf(place)));
}

/** Returns the address as servers read it: for them, "//%6fss" is the same as "/oss". */
function placeOf(address: string): string {
  const { origin, pathname } = new URL(address);
  return origin + `${decodeEscapes(pathname)}/`.replace(/\/+/g, "/");
}
