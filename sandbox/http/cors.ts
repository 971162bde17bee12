import type { IncomingMessage, ServerResponse } from "node:http";

/** All headers that the app sends. They are listed by name, because "*" wouldn't include `Authorization`. */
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

/** Allows calls from every origin, because an enterprise's app is served at another address than its platform and pages. */
export function allowOrigins(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Access-Control-Expose-Headers", "Content-Range, Accept-Ranges, Content-Length, ETag");
  if (request.method !== "OPTIONS") return;
  response.setHeader("Access-Control-Allow-Methods", "GET, HEAD, POST, PUT");
  response.setHeader("Access-Control-Allow-Headers", appHeaders.join(", "));
  response.setHeader("Access-Control-Max-Age", "7200");
}
