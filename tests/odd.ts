import { availableParallelism } from "node:os";
import { setTimeout as pause } from "node:timers/promises";
import type { Page } from "playwright-core";
import { serve } from "@sandbox/serve";
import { appFolder, buildTo } from "./buildApp";
import { SourceLocations } from "./odd/SourceLocations";
import type * as Trials from "./odd/trials";
import { closeSharedBrowser, phone, sharedBrowser } from "./support/browser";

/** A global variable of the page. */
declare const trials: typeof Trials;

const folder = `${appFolder}-odd`;

/** The number of screens that are tried at the same time. Set the variable PHONES to use fewer. */
const phones = Number(process.env.PHONES) || Math.max(2, availableParallelism() - 2);

/** The time limit for trying all wrong replies to one call. This usually takes a few seconds, unless the page hangs. */
const MAX_CALL_MS = 180_000;
const hanging = { made: 1, findings: [{ fault: "hangs the page", kind: "one of the odd answers" }] };

/** Implements `npm run odd [screen …]`. Opens the screens with wrong replies to one call after the other, and prints the faults. */
export async function main(parts: string[]): Promise<void> {
  await buildTo(folder, true);
  const locations = new SourceLocations(folder);
  const names = (await listNames()).filter((name) => parts.length === 0 || parts.some((part) => name.includes(part)));
  const summary = { screens: names.length, answers: 0, faults: 0 };

  function report(place: string, findings: Trials.Finding[]): void {
    const faults = new Map<string, string[]>();
    for (const { fault: found, kind } of findings) {
      const fault = locations.shorten(found);
      faults.set(fault, [...(faults.get(fault) ?? []), kind]);
    }
    for (const [fault, kinds] of faults) console.log(`${place}: ${fault}, after ${kinds.join("; ")}`);
    summary.faults += faults.size;
  }

  async function trySome(): Promise<void> {
    // Each phone has a sandbox of its own, because a second sign-in would end the first one.
    const sandbox = await serve({ port: 0, appFolder: folder });
    for (let name = names.shift(); name; name = names.shift()) {
      const page = await openTrials(sandbox.address);
      for (const call of await page.evaluate((screen) => trials.callsOf(screen), name)) {
        const trying = page.evaluate(([screen, one]) => trials.tryCall(screen, one), [name, call] as const);
        const { made, findings } = await Promise.race([trying, pause(MAX_CALL_MS, hanging, { ref: false })]);
        summary.answers += made;
        report(`${name}, ${call}`, findings);
        if (findings === hanging.findings) break;
      }
      await page.context().close();
    }
    await sandbox.close();
  }

  await Promise.all(Array.from({ length: phones }, trySome));
  await closeSharedBrowser();
  console.log(`${summary.screens} screens, ${summary.answers} odd answers, ${summary.faults} faults`);
}

async function openTrials(address: string): Promise<Page> {
  const page = await (await sharedBrowser()).newPage({ ...phone, reducedMotion: "reduce", serviceWorkers: "block" });
  await page.goto(`${address}/tests/look/index.html?odd`);
  await page.waitForFunction(() => "trials" in window);
  return page;
}

async function listNames(): Promise<string[]> {
  const sandbox = await serve({ port: 0, appFolder: folder });
  const page = await openTrials(sandbox.address);
  const names = await page.evaluate(() => trials.screens.map(({ name }) => name));
  await page.context().close();
  await sandbox.close();
  return names;
}
