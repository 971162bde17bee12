import { fileURLToPath } from "node:url";
import { build } from "vite";

const cached = (name: string) => fileURLToPath(new URL(`../node_modules/.cache/${name}`, import.meta.url));

/** The folder of the build for the browser tests. `npm start` serves another one. */
export const appFolder = cached("app-under-test");

const pages = ["look/index", "bench/list", "bench/tabs", "bench/form", "bench/graph", "bench/chat", "offline/page/index"];

/**
 * The pages of each build. The app has a build of its own, so that its files are the same as in production. So has the benchmark's bare
 * page, so that it loads nothing but React.
 */
const builds = [["index.html"], ["tests/bench/index.html"], pages.map((page) => `tests/${page}.html`)];

/**
 * Builds the app for all browser tests, together with test pages that aren't part of the production build: one can open every screen, one
 * accesses the offline courses, and the others are for benchmarks.
 */
export default function buildApp(): Promise<void> {
  return buildTo(appFolder);
}

/** Builds the app and the test pages. With `sourcemap`, errors can be located in the source code. */
export async function buildTo(outDir: string, sourcemap = false): Promise<void> {
  const { NODE_ENV } = process.env;
  // The test runner sets another value, with which the build would contain React's slow development version.
  process.env.NODE_ENV = "production";
  for (const input of builds) {
    const isApp = input === builds[0];
    // Puts Vite's preload helper into a file of its own. Otherwise, it would be in a file with the app's code, and test pages that import
    // the helper would start the app before they have inserted the settings.
    const output = isApp ? {} : { codeSplitting: { groups: [{ name: "preload", test: /preload-helper/, priority: 20 }] } };
    const options = { outDir, sourcemap, emptyOutDir: isApp, copyPublicDir: isApp, rolldownOptions: { input, output } };
    await build({ logLevel: "warn", build: options });
  }
  process.env.NODE_ENV = NODE_ENV;
}
