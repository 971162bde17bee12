import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Browser } from "playwright-core";
import { serve } from "../sandbox/serve";
import buildApp, { appFolder } from "./buildApp";
import { listScreens, lookAt, type Finding } from "./look/lookAt";
import { errorsOf, phone, startBrowser } from "./support/browser";

const folder = "look";

/** `npm run look [screen …]`: a picture of every screen, or of those named, a sheet of all, and what is wrong with them. */
export async function main(wanted: string[]): Promise<void> {
  await buildApp();
  const sandbox = await serve({ port: 0, appFolder, log: () => {} });
  const browser = await startBrowser();
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);

  const page = await browser.newPage(phone);
  const errors = errorsOf(page);
  const screens = await listScreens(page, sandbox.address);
  const findings: Finding[] = [];
  for (const { name } of screens.filter((screen) => isWanted(screen.name, wanted))) {
    findings.push(await lookAt(page, name, errors));
    await page.screenshot({ path: join(folder, `${name}.png`) });
  }
  await drawSheet(browser, findings);

  for (const { name, problems } of findings) for (const problem of problems) console.log(`${name}: ${problem}`);
  console.log(
    `${findings.length} screens, ${findings.filter(({ problems }) => problems.length > 0).length} with something wrong: see ${folder}/all.png`,
  );
  await browser.close();
  await sandbox.close();
}

/** A part of a name will do: "login" is "user.login". */
const isWanted = (name: string, wanted: string[]) => wanted.length === 0 || wanted.some((part) => name.includes(part));

async function drawSheet(browser: Browser, findings: Finding[]): Promise<void> {
  const figures = findings.map(({ name, problems }) => {
    const mark = problems.length > 0 ? ' class="wrong"' : "";
    return `<figure${mark}><img src="${name}.png" width="188"><figcaption>${name}</figcaption></figure>`;
  });
  const style =
    "body{display:flex;flex-wrap:wrap;gap:12px;font:11px sans-serif;background:#ccd}figure{margin:0}.wrong{outline:2px solid red}";
  writeFileSync(join(folder, "all.html"), `<!doctype html><style>${style}</style>${figures.join("")}`);
  const sheet = await browser.newPage({ viewport: { width: 1640, height: 800 } });
  await sheet.goto(`file://${process.cwd()}/${folder}/all.html`);
  await sheet.screenshot({ path: join(folder, "all.png"), fullPage: true });
}
