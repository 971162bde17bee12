import { preview, type PreviewServer } from "vite";
import { afterEach, expect, it } from "vitest";
import type { Build } from "@/native/build/downloadBuild";
import { settingsFor } from "@sandbox/settings";
import { buildFor } from "../scripts/build/build";
import { appFolder } from "./buildApp";
import { App } from "./support/App";

let app: App;
let server: PreviewServer;

afterEach(async () => {
  await app.close();
  await server.close();
});

it("signs in where a plain static server has the app, and the platform is at another address", async () => {
  app = await App.start({ appFolder: undefined });
  const origins = { app: app.address, pages: app.pages, asked: app.address };
  const folder = `${appFolder}-in-service`;
  buildFor({ ...settingsFor(origins, "kro", ""), codePush: undefined }, folder);
  server = await preview({ configFile: false, appType: "mpa", build: { outDir: folder }, preview: { port: 0 } });

  const news = app.page.waitForResponse(/build\.json/);
  await app.page.goto(server.resolvedUrls!.local[0]!);
  await app.signIn();
  await app.untilInside();
  // The phone has the newest build.
  const { commitId } = (await (await news).json()) as Build;
  expect(await app.page.locator("#build-config").textContent()).toContain(commitId);
});
