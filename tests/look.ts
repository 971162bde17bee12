import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import buildApp from "./buildApp";
import { lookAtAll, type Finding } from "./look/lookAt";
import { closeSharedBrowser, sharedBrowser } from "./support/browser";

const folder = "look";
/** The folder for the previous pictures of screens that have changed since the last run. */
const before = join(folder, "before");
/** The folder for pictures without what differs in every run. They are only compared. */
const compared = join(folder, "compared");

/**
 * Implements `npm run look [screen …]`. Takes a picture of every screen or of the given ones, and prints the layout faults. Also creates
 * a sheet with all pictures.
 */
export async function main(parts: string[]): Promise<void> {
  await buildApp();
  rmSync(before, { recursive: true, force: true });
  mkdirSync(before, { recursive: true });
  mkdirSync(compared, { recursive: true });
  const changed = new Set<string>();
  // A part of a name is enough, such as "login" for "user.login".
  const findings = await lookAtAll(
    (name) => parts.length === 0 || parts.some((part) => name.includes(part)),
    async (page, { name }) => {
      const picture = await page.screenshot({ animations: "disabled" });
      for (const frame of page.frames()) await frame.evaluate(hideChangingParts);
      if (savePicture(`${name}.png`, picture, await page.screenshot({ animations: "disabled" }))) changed.add(name);
    },
  );
  await drawSheet(findings, changed);
  await closeSharedBrowser();

  for (const { name, problems } of findings) for (const problem of problems) console.log(`${name}: ${problem}`);
  const wrong = findings.filter(({ problems }) => problems.length > 0).length;
  console.log(`${findings.length} screens, ${wrong} with something wrong, ${changed.size} that have changed: see ${folder}/all.png`);
}

/** Runs in the page. Hides films, codes and the times of events, which differ in every run. */
function hideChangingParts(): void {
  // The app's own icons may be data URLs, too, but these end with their size, such as "#22x22".
  const changing = [...document.querySelectorAll<HTMLElement>("video, img[src^='data:']:not([src*='#'])")];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    if (/\d(分钟|小时)前|\d:\d\d/.test(text.nodeValue!)) changing.push(text.parentElement!);
  }
  for (const element of changing) element.style.visibility = "hidden";
}

/** Saves a picture. Returns whether the screen has changed since the last run, whose picture is then moved to `before`. */
function savePicture(file: string, picture: Buffer, comparable: Buffer): boolean {
  const [path, comparedPath] = [join(folder, file), join(compared, file)];
  const isChanged = existsSync(comparedPath) && !readFileSync(comparedPath).equals(comparable);
  if (isChanged) renameSync(path, join(before, file));
  writeFileSync(path, picture);
  writeFileSync(comparedPath, comparable);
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
