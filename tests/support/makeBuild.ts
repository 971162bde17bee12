import { cp, readFile, rm, writeFile } from "node:fs/promises";
import { appFolder } from "../buildApp";

interface Kind {
  /** What the build begins with, given the address of the app's own script. */
  script?: (app: string) => string;
  /** Its worker knows no routes that a browser could follow without it. */
  withoutRoutes?: boolean;
}

/**
 * Makes a build of the app that begins with a script of its own, "assets/<name>.js". The pictures and what the reader
 * of PDF files needs are left out, so that a phone has it sooner. Answers the folder in which it lies.
 */
export async function makeBuild(name: string, { script = (app) => `import "${app}";`, withoutRoutes }: Kind = {}): Promise<string> {
  const folder = `${appFolder}-${name}`;
  await rm(folder, { recursive: true, force: true });
  await cp(appFolder, folder, { recursive: true, filter: (path) => !/\.(svg|bcmap|pfb|ttf)$/.test(path) });
  const page = await readFile(`${folder}/index.html`, "utf8");
  const app = /src="(\/assets\/[^"]+\.js)"/.exec(page)![1]!;
  await writeFile(`${folder}/index.html`, page.replace(app, `/assets/${name}.js`));
  await writeFile(`${folder}/assets/${name}.js`, script(app));
  if (withoutRoutes) {
    const worker = await readFile(`${folder}/buildWorker.js`, "utf8");
    await writeFile(`${folder}/buildWorker.js`, worker.replace("addRoutes", "noRoutes"));
  }
  return folder;
}
