import { approvedBy } from "../platform/approvedBy";
import type { Platform } from "../platform/Platform";

/** The id of the adviser to whom the app shows a page; 0, which nobody has, for everybody else. */
export const signedInAdviserId = (query: URLSearchParams, platform: Platform): number =>
  approvedBy(platform, query.get("tokens") ?? "")?.id ?? 0;
