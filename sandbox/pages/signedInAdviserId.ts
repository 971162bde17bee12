import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";

/** The id of the adviser to whom the app shows a page; 0, which nobody has, for everybody else. */
export const signedInAdviserId = (query: URLSearchParams, platform: Platform): number =>
  approvedAdviser(platform, query.get("tokens") ?? "")?.id ?? 0;
