import type { IncomingMessage, ServerResponse } from "node:http";
import type { Picture } from "../pictures/Picture";
import { resized } from "../pictures/resized";
import type { Platform } from "../platform/Platform";
import { refusalCode } from "../platform/Refusal";
import { bearerOf } from "../protocols/reading";
import { readMessage, splitUrl } from "./Message";
import type { Origins } from "./origins";
import { sendJson } from "./sendJson";
import { sendRange } from "./sendRange";

/** The object storage: whoever is signed in may store, everybody may look. */
export async function handleObject(platform: Platform, origins: Origins, request: IncomingMessage, response: ServerResponse) {
  // Names may be encoded more or less thoroughly.
  const path = decodeURIComponent(splitUrl(request.url ?? "/").path);
  if (request.method === "PUT") return store(platform, path, request, response);
  // Nothing that somebody uploaded is ever shown under the app's own origin.
  if (origins.asked === origins.app) return response.writeHead(302, { Location: origins.pages + request.url }).end();

  const object = platform.objects.get(path);
  if (!object) return sendJson(response, { msg: "文件不存在" }, 404);
  const process = splitUrl(request.url ?? "/").query.get("x-oss-process");
  if (process) sendPicture(await resized({ type: object.type, body: object.content }, process), response);
  else await sendRange(object, request, response);
}

function sendPicture({ type, body }: Picture, response: ServerResponse): void {
  response.writeHead(200, { "Content-Type": type, "X-Content-Type-Options": "nosniff", "Cache-Control": "max-age=3600" }).end(body);
}

async function store(platform: Platform, path: string, request: IncomingMessage, response: ServerResponse) {
  if (!platform.sessions.find(bearerOf(request.headers))) {
    return sendJson(response, { code: refusalCode.deadToken, msg: "未登录" }, 401);
  }
  const { body } = await readMessage(request);
  platform.objects.set(path, { type: request.headers["content-type"] ?? "application/octet-stream", content: body });
  sendJson(response, { success: true });
}
