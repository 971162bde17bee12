import type { Platform } from "../platform/Platform";

/** The id of the adviser to whom the app shows a page; 0, which nobody has, without a sign-in. */
export const signedInAdviserId = (query: URLSearchParams, { sessions }: Platform): number =>
  sessions.find(query.get("tokens") ?? "")?.adviserId ?? 0;
