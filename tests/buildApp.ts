import { fileURLToPath } from "node:url";
import { build } from "vite";

const cached = (name: string) => fileURLToPath(new URL(`../node_modules/.cache/${name}`, import.meta.url));

/** Where the built app lies for the journeys, apart from the one that `npm start` serves. */
export const appFolder = cached("app-under-test");

const pages = ["look/index", "bench/index", "bench/list", "bench/tabs", "bench/form", "bench/graph", "bench/chat", "offline/page/index"];

/**
 * Builds the app once before all journeys, with pages that are in no other build: one opens any screen by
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
  await build({
    logLevel: "warn",
    build: {
      outDir,
      sourcemap,
      emptyOutDir: true,
      rolldownOptions: {
        input: ["index.html", ...pages.map((page) => `tests/${page}.html`)],
        // What loads the others comes before the app's own groups, and must not bring the app along: a page puts the
        // settings in before the app reads them.
        output: { codeSplitting: { groups: [{ name: "preload", test: /preload-helper/, priority: 20 }] } },
      },
    },
  });
  process.env.NODE_ENV = NODE_ENV;
}
