import type { ServerResponse } from "node:http";

/**
 * Keeps the scripts in an upload from reading data of the pages for customers, such as who is signed in. Without this header
 * they could, because uploads and these pages have the same origin.
 */
export function isolateOrigin(response: ServerResponse): void {
  const rights = "allow-scripts allow-forms allow-downloads allow-popups allow-popups-to-escape-sandbox";
  response.setHeader("Content-Security-Policy", `sandbox ${rights}`);
}
