import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import buildApp from "./buildApp";
import { lookAtAll, type Finding } from "./look/lookAt";
import { closeSharedBrowser, sharedBrowser } from "./support/browser";

const folder = "look";
/** The folder for the previous pictures of screens that have changed since the last run. */
const before = join(folder, "before");

/**
 * Implements `npm run look [screen …]`. Takes a picture of every screen or of the given ones, and prints the layout faults. Also creates
 * a sheet with all pictures.
 */
export async function main(parts: string[]): Promise<void> {
  await buildApp();
  rmSync(before, { recursive: true, force: true });
  mkdirSync(before, { recursive: true });
  const changed = new Set<string>();
  // A part of a name is enough, such as "login" for "user.login".
  const findings = await lookAtAll(
    (name) => parts.length === 0 || parts.some((part) => name.includes(part)),
    async (page, { name }) => {
      if (savePicture(`${name}.png`, await page.screenshot({ animations: "disabled" }))) changed.add(name);
    },
  );
  await drawSheet(findings, changed);
  await closeSharedBrowser();

  for (const { name, problems } of findings) for (const problem of problems) console.log(`${name}: ${problem}`);
  const wrong = findings.filter(({ problems }) => problems.length > 0).length;
  console.log(`${findings.length} screens, ${wrong} with something wrong, ${changed.size} that have changed: see ${folder}/all.png`);
}

/** Saves a picture. Returns whether it differs from the one of the last run, which is then moved to `before`. */
function savePicture(file: string, picture: Buffer): boolean {
  const path = join(folder, file);
  const isChanged = existsSync(path) && !readFileSync(path).equals(picture);
  if (isChanged) renameSync(path, join(before, file));
  writeFileSync(path, picture);
  return isChanged;
}

const style = `
  body { display: flex; flex-wrap: wrap; gap: 12px; font: 11px sans-serif; background: #ccd; }
  figure { margin: 0; }
  .wrong { outline: 2px solid red; }
  .changed { outline: 2px solid blue; }
`;

/** Draws the screens with problems first, then those that have changed, next to their previous pictures. */
async function drawSheet(findings: Finding[], changed: Set<string>): Promise<void> {
  const kindOf = ({ name, problems }: Finding) => (problems.length > 0 ? "wrong" : changed.has(name) ? "changed" : "");
  const figures = ["wrong", "changed", ""].flatMap((kind) =>
    findings
      .filter((finding) => kindOf(finding) === kind)
      .map(({ name }) => {
        const pictures = changed.has(name) ? [`before/${name}.png`, `${name}.png`] : [`${name}.png`];
        const images = pictures.map((picture) => `<img src="${picture}" width="188">`);
        return `<figure class="${kind}">${images.join(" ")}<figcaption>${name}</figcaption></figure>`;
      }),
  );
  writeFileSync(join(folder, "all.html"), `<!doctype html><style>${style}</style>${figures.join("")}`);
  const sheet = await (await sharedBrowser()).newPage({ viewport: { width: 1640, height: 800 } });
  await sheet.goto(`file://${resolve(folder, "all.html")}`);
  await sheet.screenshot({ path: join(folder, "all.png"), fullPage: true });
}
