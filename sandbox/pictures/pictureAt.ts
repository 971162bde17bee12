import { drawPicture, isPictureKind } from "./drawPicture";
import type { Picture } from "./Picture";
import { resized } from "./resized";
import { templatePicture } from "./templatePicture";

/**
 * Returns the picture for a path. "/pictures/avatar/林晓峰.svg" is drawn for the name "林晓峰". The pictures below "/template"
 * belong to the enterprise's pages. `process` is the storage's picture query, `x-oss-process`. If it requests a frame of a
 * video, a drawn picture is returned instead.
 */
export async function pictureAt(path: string, process = ""): Promise<Picture | undefined> {
  if (process.startsWith("video/snapshot")) return drawPicture("live", path);
  const picture = path.startsWith("/template/") ? templatePicture(path) : drawnAt(path);
  return picture && resized(picture, process);
}

function drawnAt(path: string): Picture | undefined {
  const [, kind = "", text = ""] = /^\/pictures\/(\w+)\/([^/]*)\.\w+$/.exec(path) ?? [];
  if (!isPictureKind(kind)) return undefined;
  try {
    return drawPicture(kind, decodeURIComponent(text));
  } catch {
    return undefined;
  }
}
