import { decodeEscapes } from "@/common/decodeEscapes";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";

/**
 * Whether a page comes from whoever was signed in, and not from the enterprise: what lies in the object storage, and the page that
 * shows the articles there. Either may have the origin of the enterprise's own pages.
 */
export function isUploadedPage(address: string): boolean {
  const { cdn, endpoint } = env.aliyun;
  const places = [cdn, `${endpoint}/oss`, env.kro.baseH5 + enumType.SharePage.ASSISTANT];
  const page = placeOf(address);
  // An escaped "../" leads some servers into the storage and others out of it. The enterprise's own pages have none.
  return page.includes("/../") || places.some((place) => URL.canParse(place) && page.startsWith(placeOf(place)));
}

/** As servers read it, to whom "//%6fss" is "/oss". */
function placeOf(address: string): string {
  const { origin, pathname } = new URL(address);
  return origin + `${decodeEscapes(pathname)}/`.replace(/\/+/g, "/");
}
