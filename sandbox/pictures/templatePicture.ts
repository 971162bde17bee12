import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Picture } from "./Picture";

/**
 * The pictures of the pages that an enterprise describes. Their paths end in a page and a subject
 * ("/home/DiamondZone/apps/apps_poster.png"), and one subject looks the same on every page.
 */
export function templatePicture(path: string): Picture | undefined {
  const [, file = ""] = /([\w-]+)(?:@3x)?\.(?:png|svg)$/.exec(path) ?? [];
  const subject = file
    .toLowerCase()
    .replaceAll("_", "-")
    .replace(/^(apps|grid)-/, "");
  const address = join(import.meta.dirname, "template", `${subject}.svg`);
  return subject && existsSync(address) ? { type: "image/svg+xml", body: readFileSync(address) } : undefined;
}
