import { cp, readFile, rm, writeFile } from "node:fs/promises";
import { appFolder } from "../buildApp";

interface Kind {
  /** What the build runs in place of the app. */
  script?: string;
  /** Its worker knows no routes that a browser could follow without it. */
  withoutRoutes?: boolean;
}

/**
 * Makes a build of the app that begins with a script of its own, "assets/<name>.js". The pictures and what the reader
 * of PDF files needs are left out, so that a phone has it sooner. Answers the folder in which it lies.
 */
export async function makeBuild(name: string, { script, withoutRoutes }: Kind = {}): Promise<string> {
  const folder = `${appFolder}-${name}`;
  await rm(folder, { recursive: true, force: true });
  await cp(appFolder, folder, { recursive: true, filter: (path) => !/\.(svg|bcmap|pfb|ttf)$/.test(path) });
  const page = await readFile(`${folder}/index.html`, "utf8");
  // One for each file that the app begins with; a fault in one doesn't keep the others from running.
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
