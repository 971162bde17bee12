import { isUploadedPage } from "./isUploadedPage";

/**
 * Compares the hosts that the addresses really open: "https://site.example@other.example" isn't a page of the site. Pages
 * that somebody has uploaded there don't count either.
 */
export const isPageOf = (site: string, address: string): boolean =>
  URL.canParse(site) && URL.canParse(address) && new URL(site).origin === new URL(address).origin && !isUploadedPage(address);
