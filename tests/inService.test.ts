/*
 * Builds the app for a static server, serves it, and opens it in a browser with newer functions
 * removed. The sandbox starts first, because the build needs its addresses. The first visit lacks
 * one function and must work up to the main screen; the second lacks a further one and must show a
 * message instead.
 */
import { preview, type PreviewServer } from "vite";
import { afterEach, expect, it } from "vitest";
import type { Build } from "@/native/build/downloadBuild";
import { settingsFor } from "@sandbox/settings";
import { buildFor } from "../scripts/build/build";
import { appFolder } from "./buildApp";
import { App } from "./support/App";

/**
 * The ampersand needs escaping in HTML but not in JSON, so the title and the manifest both have to
 * be written correctly.
 */
const NAME = "天维 & 伙伴";

let app: App;
let server: PreviewServer;

afterEach(async () => {
  await app.close();
  await server.close();
});

/** Serves the app as described in the README. The sandbox runs at another address. */
async function serveBuild(): Promise<string> {
  app = await App.start({ appFolder: undefined });
  const origins = { appOrigin: app.address, pagesOrigin: app.pages, requested: app.address };
  const outDir = `${appFolder}-in-service`;
  buildFor({ ...settingsFor(origins, "kro", ""), app: { name: NAME }, codePush: undefined }, outDir);
  const headers = { "Content-Security-Policy": "frame-ancestors 'none'; object-src 'none'; base-uri 'none'" };
  // Port 0 takes any free port, so the address is read from the server afterwards. With `mpa`, an
  // unknown path isn't answered with the start page.
  server = await preview({ configFile: false, appType: "mpa", build: { outDir }, preview: { port: 0, headers } });
  return server.resolvedUrls!.local[0]!;
}

it("runs from a static server in the oldest supported browsers, and shows a message in older ones", async () => {
  const address = await serveBuild();
  await app.page.addInitScript(() => Reflect.deleteProperty(URL, "canParse"));
  // Starts to wait before the page is opened, so that an early response isn't missed.
  const news = app.page.waitForResponse(/build\.json/);
  await app.page.goto(address);
  await app.button("及《隐私政策》").click();
  await app.page.locator("iframe").waitFor();
  await app.button("返回").click();
  await app.signIn();
  await app.waitForMainScreen();
  expect(await app.page.title()).toBe(NAME);
  expect(await (await fetch(new URL("manifest.webmanifest", address))).json()).toMatchObject({ name: NAME, short_name: NAME });
  // The running build is the one that the server describes in `build.json`.
  const { commitId } = (await (await news).json()) as Build;
  expect(await app.page.locator("#build-config").textContent()).toContain(commitId);

  // Init scripts add up, so `URL.canParse` is missing on this visit too.
  await app.page.addInitScript(() => Reflect.deleteProperty(Array.prototype, "toSorted"));
  await app.page.goto(address, { waitUntil: "commit" });
  await app.page.getByText("浏览器版本过低，请更新系统或换用其他浏览器").waitFor();
});
