import type { ServerResponse } from "node:http";

/**
 * Takes an upload's origin away. Uploads have the same address as the enterprise's pages for customers, and could otherwise
 * read what those know, such as who is signed in.
 */
export function isolateOrigin(response: ServerResponse): void {
  const rights = "allow-scripts allow-forms allow-downloads allow-popups allow-popups-to-escape-sandbox";
  response.setHeader("Content-Security-Policy", `sandbox ${rights}`);
}
