import { asWebAddress } from "@/common/asWebAddress";
import { isOwnPage } from "@/links/isOwnPage";
import { isUploadedPage } from "@/links/isUploadedPage";
import { isTemplate, type Template } from "./templatePage";

/** The name of a template, or the address of a page. */
export type PageSource = string | { uri?: string };

/** The content of a template. Most have HTML in `description` or `content`. `uri` is the address of a page. */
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

/** Returns the web page or template to show, or undefined if the address isn't a web address. */
export function shownPage({ source, data, fetchUri }: Choice): ShownPage | undefined {
  if (!fetchUri) return pageAt(data?.uri);
  if (typeof source === "object") return pageAt(source.uri);
  return pageAt(source) ?? { template: isTemplate(source) ? source : "content" };
}

function pageAt(uri: unknown): ShownPage | undefined {
  const address = asWebAddress(uri);
  return address === undefined ? undefined : { address };
}

/** The origin that browsers report for a frame without one. */
const NO_ORIGIN = "null";

/**
 * Returns the origin of the page's messages, and the permissions of its frame. Pages that could read the adviser's
 * token run without an origin. Those from the app's origin could read it from the app's storage. Uploaded pages could
 * read it from the address of an enterprise's page that is open at the same time.
 */
export function frameRights(page: ShownPage): { origin: string; sandbox: string } {
  if ("template" in page) return { origin: NO_ORIGIN, sandbox: "allow-scripts" };
  const { address } = page;
  const { origin } = new URL(address);
  const hasOrigin = origin !== location.origin && !isUploadedPage(address);
  const sandbox = [
    "allow-scripts allow-forms allow-downloads allow-popups",
    // Windows that escape the sandbox have an origin, so only pages with an origin may open them.
    hasOrigin && "allow-same-origin allow-popups-to-escape-sandbox",
    // Only the enterprise's own pages may open dialogs. Advisers take dialogs for the app's own, and a series of dialogs blocks the app.
    isOwnPage(address) && "allow-modals",
  ];
  return { origin: hasOrigin ? origin : NO_ORIGIN, sandbox: sandbox.filter(Boolean).join(" ") };
}

/** Browsers don't load HTTP pages in an app that was loaded over HTTPS. */
export const canBeFramed = (address: string) => location.protocol !== "https:" || address.toLowerCase().startsWith("https:");
