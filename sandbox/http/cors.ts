import type { IncomingMessage, ServerResponse } from "node:http";

/** All that the app sends along. A star wouldn't cover `Authorization`. */
export const appHeaders = [
  "Authorization",
  "Content-Type",
  "Range",
  "X-Authorization",
  "X-Requested-With",
  "clientHost",
  "serviceChannel",
  "token",
  "version",
  "x-channel",
];

/** An enterprise's platform and its pages lie on other addresses than the app, so anybody may ask. */
export function allowOrigins(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Access-Control-Expose-Headers", "Content-Range, Accept-Ranges, Content-Length, ETag");
  if (request.method !== "OPTIONS") return;
  response.setHeader("Access-Control-Allow-Methods", "GET, HEAD, POST, PUT");
  response.setHeader("Access-Control-Allow-Headers", appHeaders.join(", "));
  response.setHeader("Access-Control-Max-Age", "7200");
}
