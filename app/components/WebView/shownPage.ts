import { asWebAddress } from "@/common/asWebAddress";
import { isOwnPage } from "@/links/isOwnPage";
import { isUploadedPage } from "@/links/isUploadedPage";
import { isTemplate, type Template } from "./templatePage";

/** The name of a template, or the address of a page. */
export type PageSource = string | { uri?: string };

/** What a template draws, as a rule `description` or `content` with HTML; `uri` names a page. */
export interface PageContent {
  uri?: string;
  [field: string]: unknown;
}

export type ShownPage = { template: Template } | { address: string };

interface Choice {
  source?: PageSource;
  data?: PageContent;
  fetchUri: boolean;
}

/** Nothing for an address that isn't one of the web. */
export function shownPage({ source, data, fetchUri }: Choice): ShownPage | undefined {
  if (!fetchUri) return pageAt(data?.uri);
  if (typeof source === "object") return pageAt(source.uri);
  return pageAt(source) ?? { template: isTemplate(source) ? source : "content" };
}

function pageAt(uri: unknown): ShownPage | undefined {
  const address = asWebAddress(uri);
  return address === undefined ? undefined : { address };
}

/** What browsers call the origin of a frame that has none. */
const NONE = "null";

/**
 * Where the page's messages come from, and what it may do. A page from the app's own origin, like a template,
 * runs without an origin: it would find the adviser's token there. So does one that somebody has uploaded: it would find
 * the token in the addresses of the enterprise's pages, which may be open beside it.
 */
export function frameRights(page: ShownPage): { origin: string; sandbox: string } {
  if ("template" in page) return { origin: NONE, sandbox: "allow-scripts" };
  const { address } = page;
  const { origin } = new URL(address);
  const hasOrigin = origin !== location.origin && !isUploadedPage(address);
  const sandbox = [
    "allow-scripts allow-forms allow-downloads allow-popups",
    // A window that it opens would have the origin that the page lacks.
    hasOrigin && "allow-same-origin allow-popups-to-escape-sandbox",
    // Over the app a dialog seems to be the app's, and one after the other would leave no way out.
    isOwnPage(address) && "allow-modals",
  ];
  return { origin: hasOrigin ? origin : NONE, sandbox: sandbox.filter(Boolean).join(" ") };
}

/** Browsers keep plain pages out of an app that came over a secure line. */
export const canBeFramed = (address: string) => location.protocol !== "https:" || address.toLowerCase().startsWith("https:");
