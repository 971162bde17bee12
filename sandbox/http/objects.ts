import type { IncomingMessage, ServerResponse } from "node:http";
import type { Picture } from "../pictures/Picture";
import { resized } from "../pictures/resized";
import type { Platform, StoredObject } from "../platform/Platform";
import { uploadsPath } from "../seed/storage";
import { approvedSession } from "./approvedSession";
import { isolateOrigin } from "./isolateOrigin";
import { readMessage, splitUrl } from "./Message";
import type { Origins } from "./origins";
import { sendJson } from "./sendJson";
import { sendRange } from "./sendRange";

/** The object storage. Approved advisers may upload files, and everybody may read them. */
export async function handleObject(platform: Platform, origins: Origins, request: IncomingMessage, response: ServerResponse) {
  // The path is decoded, because some clients encode more characters of a name than others.
  const path = decodeURIComponent(splitUrl(request.url ?? "/").path);
  if (request.method === "PUT") return store(platform, path, request, response);
  // Uploads are never shown under the app's own origin.
  if (origins.requested === origins.appOrigin) return response.writeHead(302, { Location: origins.pagesOrigin + request.url }).end();

  const object = platform.objects.get(path);
  if (!object) return sendJson(response, { msg: "文件不存在" }, 404);
  // PDF files keep their origin, because browsers don't show them without one. They can't read the data of other pages.
  if (object.type !== "application/pdf") isolateOrigin(response);
  const process = splitUrl(request.url ?? "/").query.get("x-oss-process");
  if (process) sendPicture(await resized({ type: object.type, body: object.content }, process), response);
  else await sendRange(object, request, response);
}

function sendPicture({ type, body }: Picture, response: ServerResponse): void {
  response.writeHead(200, { "Content-Type": type, "X-Content-Type-Options": "nosniff", "Cache-Control": "max-age=3600" }).end(body);
}

async function store(platform: Platform, path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  if (!approvedSession(platform, request, response)) return;
  if (!path.startsWith(`${uploadsPath}/`)) return sendJson(response, { msg: "存储空间不存在" }, 404);
  const { body } = await readMessage(request);
  const object = { type: request.headers["content-type"] ?? "application/octet-stream", content: body };
  const stored = platform.objects.get(path);
  // A phone that has received no reply uploads the same file again.
  if (stored && !isSame(stored, object)) return sendJson(response, { msg: "文件已存在" }, 409);
  platform.objects.set(path, object);
  sendJson(response, { success: true });
}

const isSame = (one: StoredObject, other: StoredObject): boolean => one.type === other.type && one.content.equals(other.content);
