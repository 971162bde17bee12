import { decodeEscapes } from "@/common/decodeEscapes";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";

/**
 * Returns whether a page shows what an adviser has uploaded: a file in the object storage, or the page for uploaded
 * articles. Such a page can't be trusted, even if it has the same origin as the enterprise's own pages.
 */
export function isUploadedPage(address: string): boolean {
  const { cdn, endpoint } = env.aliyun;
  const places = [cdn, `${endpoint}/oss`, env.kro.baseH5 + enumType.SharePage.ASSISTANT];
  const page = placeOf(address);
  // Some servers resolve an escaped "../", which could lead into the storage. The addresses of the enterprise's own
  // pages don't contain it.
  return page.includes("/../") || places.some((place) => URL.canParse(place) && page.startsWith(placeOf(place)));
}

/** Returns the address as servers read it: for them, "//%6fss" is the same as "/oss". */
function placeOf(address: string): string {
  const { origin, pathname } = new URL(address);
  return origin + `${decodeEscapes(pathname)}/`.replace(/\/+/g, "/");
}
