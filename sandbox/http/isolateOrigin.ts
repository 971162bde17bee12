import type { ServerResponse } from "node:http";

/**
 * Makes browsers open an upload without an origin. Otherwise it could read data of the enterprise's pages for customers,
 * such as who is signed in, because both are served at the same address.
 */
export function isolateOrigin(response: ServerResponse): void {
  const rights = "allow-scripts allow-forms allow-downloads allow-popups allow-popups-to-escape-sandbox";
  response.setHeader("Content-Security-Policy", `sandbox ${rights}`);
}
