import { createHash } from "node:crypto";
import type { Build } from "@/native/build/downloadBuild";

interface Asset {
  path: string;
  content: Buffer;
}

/** By this the app learns of a newer build, and checks its files. Other settings in the page make none: phones take those by themselves. */
export function describeBuild(page: string, assets: readonly Asset[]): Build {
  const files = assets.map(({ path, content }) => ({
    path,
    size: content.length,
    integrity: `sha256-${createHash("sha256").update(content).digest("base64")}`,
  }));
  const digest = createHash("sha256").update(page).update(JSON.stringify(files)).digest("hex");
  return { commitId: digest.slice(0, 12), files };
}
