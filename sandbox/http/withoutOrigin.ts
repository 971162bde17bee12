import type { ServerResponse } from "node:http";

/**
 * For uploads. They lie beside the enterprise's pages for customers, and with the same origin they could read what those know:
 * who is signed in, for one.
 */
export function withoutOrigin(response: ServerResponse): void {
  const rights = "allow-scripts allow-forms allow-downloads allow-popups allow-popups-to-escape-sandbox";
  response.setHeader("Content-Security-Policy", `sandbox ${rights}`);
}
