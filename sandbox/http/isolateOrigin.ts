import type { ServerResponse } from "node:http";

/**
 * Removes an upload's origin. Uploads are served at the same address as the enterprise's pages for customers, and could
 * otherwise read data of those pages, such as who is signed in.
 */
export function isolateOrigin(response: ServerResponse): void {
  const rights = "allow-scripts allow-forms allow-downloads allow-popups allow-popups-to-escape-sandbox";
  response.setHeader("Content-Security-Policy", `sandbox ${rights}`);
}
