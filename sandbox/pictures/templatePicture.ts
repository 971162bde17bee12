import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Picture } from "./Picture";

/**
 * Returns a picture for the enterprise's own pages. The name of the file ends with its subject, such as "poster" in
 * "/home/DiamondZone/apps/apps_poster.png". A subject has the same picture on every page.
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
