import { isUploadedPage } from "./isUploadedPage";

/**
 * Returns whether an address is a page of a site, but not one that somebody has uploaded there. The host that the address
 * really opens must match: "https://site.example@other.example" is a page of other.example.
 */
export const isPageOf = (site: string, address: string): boolean =>
  URL.canParse(site) && URL.canParse(address) && new URL(site).origin === new URL(address).origin && !isUploadedPage(address);
