import type { ServerResponse } from "node:http";
import script from "./retiredWorker.js?raw";

export function sendRetiredWorker(response: ServerResponse): void {
  response.writeHead(200, { "Content-Type": "text/javascript;charset=utf-8", "Cache-Control": "no-store" }).end(script);
}
