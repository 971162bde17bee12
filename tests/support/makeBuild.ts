import { cp, readFile, rm, writeFile } from "node:fs/promises";
import { appFolder } from "../buildApp";

interface BuildOptions {
  /** The code that runs instead of the app. */
  script?: string;
  /** Makes the service worker handle all requests, as in browsers without static routes. */
  withoutRoutes?: boolean;
}

/**
 * Copies the build, and makes the copy start with the script "assets/<name>.js". Leaves out pictures and the fonts for PDF files, so
 * that the service worker stores the copy sooner. Returns the copy's folder.
 */
export async function makeBuild(name: string, { script, withoutRoutes }: BuildOptions = {}): Promise<string> {
  const folder = `${appFolder}-${name}`;
  await rm(folder, { recursive: true, force: true });
  await cp(appFolder, folder, { recursive: true, filter: (path) => !/\.(svg|bcmap|pfb|ttf)$/.test(path) });
  const page = await readFile(`${folder}/index.html`, "utf8");
  // Replaces the page's script tags by a single one. The page has a tag for each of the app's entry files.
  const tags = [...page.matchAll(/<script type="module"[^>]* src="([^"]+)"><\/script>/g)];
  const start = tags.map(([, address]) => `import "${address}";`).join("\n");
  const own = tags.reduce((rest, [tag]) => rest.replace(tag, ""), page);
  await writeFile(`${folder}/index.html`, own.replace("</body>", `<script type="module" src="/assets/${name}.js"></script></body>`));
  await writeFile(`${folder}/assets/${name}.js`, script ?? start);
  if (withoutRoutes) {
    const worker = await readFile(`${folder}/buildWorker.js`, "utf8");
    await writeFile(`${folder}/buildWorker.js`, worker.replaceAll("addRoutes", "noRoutes"));
  }
  return folder;
}
