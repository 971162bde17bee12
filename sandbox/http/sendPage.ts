import type { ServerResponse } from "node:http";

export function sendPage(response: ServerResponse, page: string): void {
  response.writeHead(200, { "Content-Type": "text/html;charset=utf-8", "Cache-Control": "no-cache" }).end(page);
}
