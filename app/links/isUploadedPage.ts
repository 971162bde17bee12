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
  return places.some((place) => URL.canParse(place) && page.startsWith(placeOf(place)));
}

/** As servers read it, to whom "//%6fss" and "/a/..%2foss" are "/oss". */
function placeOf(address: string): string {
  const page = new URL(address);
  page.pathname = decodeEscapes(page.pathname);
  return page.origin + `${page.pathname}/`.replace(/\/+/g, "/");
}
