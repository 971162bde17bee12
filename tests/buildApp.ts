import { fileURLToPath } from "node:url";
import { build } from "vite";

const cached = (name: string) => fileURLToPath(new URL(`../node_modules/.cache/${name}`, import.meta.url));

/** Where the built app lies for the journeys, apart from the one that `npm start` serves. */
export const appFolder = cached("app-under-test");

const pages = ["look/index", "bench/list", "bench/tabs", "bench/form", "bench/graph", "bench/chat", "offline/page/index"];

/** Built one by one, so that the app consists of the same files as in service, and the bare page contains nothing but React. */
const builds = [["index.html"], ["tests/bench/index.html"], pages.map((page) => `tests/${page}.html`)];

/**
 * Builds the app once before all journeys, and beside it pages that are in no other build: one opens any screen by
 * name, one reaches the courses that the phone keeps, the others are for the measurements.
 */
export default function buildApp(): Promise<void> {
  return buildTo(appFolder);
}

/** With a source map, the place of an error can be told in the code as it was written. */
export async function buildTo(outDir: string, sourcemap = false): Promise<void> {
  const { NODE_ENV } = process.env;
  // The test runner has set it otherwise, and React would be its slow build for developers.
  process.env.NODE_ENV = "production";
  for (const input of builds) {
    const isApp = input === builds[0];
    // Puts the code that loads other files into a file of its own. Together with the app's code it would start that before the
    // page has put the settings in.
    const output = isApp ? {} : { codeSplitting: { groups: [{ name: "preload", test: /preload-helper/, priority: 20 }] } };
    const options = { outDir, sourcemap, emptyOutDir: isApp, copyPublicDir: isApp, rolldownOptions: { input, output } };
    await build({ logLevel: "warn", build: options });
  }
  process.env.NODE_ENV = NODE_ENV;
}
