import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";

/** Returns the id of the adviser who has opened the page in the app, or 0 without a valid token. */
export const signedInAdviserId = (query: URLSearchParams, platform: Platform): number =>
  approvedAdviser(platform, query.get("tokens") ?? "")?.id ?? 0;
