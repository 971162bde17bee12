import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium, type Page } from "playwright-core";
import { serve } from "@sandbox/serve";
import { findChromium } from "../../scripts/chromium.mjs";
import { appFolder } from "../buildApp";
import { browserMemory } from "./browserMemory";
import { startMediaServer } from "./mediaServer";

/** Starts the app's server, a media server, and a browser that stores files on the disk. */
export async function startEnvironment() {
  const [sandbox, media, profile] = await Promise.all([
    serve({ port: 0, appFolder }),
    startMediaServer(),
    mkdtemp(join(tmpdir(), "offline-profile-")),
  ]);
  // Only a persistent context stores files on the disk. Others are private and keep them in memory.
  const context = await chromium.launchPersistentContext(profile, { executablePath: findChromium() });
  return {
    media,

    /** Starts to measure the browser's memory. `highest()` ends the measurement, and returns the largest increase in megabytes. */
    async watchMemory() {
      const idle = await browserMemory(profile);
      let highest = idle;
      const watch = { isOver: false };
      const watching = (async () => {
        while (!watch.isOver) highest = Math.max(highest, await browserMemory(profile));
      })();
      return {
        async highest() {
          watch.isOver = true;
          await watching;
          return highest - idle;
        },
      };
    },

    /** Opens the page with the functions for offline courses, and signs in an adviser. */
    async openTab(): Promise<Page> {
      const tab = await context.newPage();
      await tab.goto(`${sandbox.address}/tests/offline/page/index.html`);
      await tab.waitForFunction(() => "offline" in globalThis);
      await tab.evaluate(() => offline.signIn(7));
      return tab;
    },

    async close() {
      await context.close();
      media.stop();
      await sandbox.close();
      await rm(profile, { recursive: true, force: true });
    },
  };
}

export type Environment = Awaited<ReturnType<typeof startEnvironment>>;
