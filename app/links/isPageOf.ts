import { isUploadedPage } from "./isUploadedPage";

/** By where the address really leads: "https://site.example@other.example" is no page of the site, nor is what somebody has uploaded there. */
export const isPageOf = (site: string, address: string): boolean =>
  URL.canParse(site) && URL.canParse(address) && new URL(site).origin === new URL(address).origin && !isUploadedPage(address);
