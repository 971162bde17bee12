import { createHash } from "node:crypto";
import type { Build } from "@/native/build/downloadBuild";

interface Asset {
  path: string;
  content: Buffer;
}

/**
 * Returns the content of `build.json`, with which the app finds new builds and checks their files. The build's id doesn't depend on
 * the deployment's settings, because phones load changed settings without an update.
 */
export function describeBuild(page: string, assets: readonly Asset[]): Build {
  const files = assets.map(({ path, content }) => ({
    path,
    size: content.length,
    integrity: `sha256-${createHash("sha256").update(content).digest("base64")}`,
  }));
  const digest = createHash("sha256").update(page).update(JSON.stringify(files)).digest("hex");
  return { commitId: digest.slice(0, 12), files };
}
