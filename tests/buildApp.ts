import { fileURLToPath } from "node:url";
import { build } from "vite";

/** Where the built app lies for the journeys, apart from the one that `npm start` serves. */
export const appFolder = fileURLToPath(new URL("../node_modules/.cache/app-under-test", import.meta.url));

const pages = ["look/index", "bench/index", "bench/list", "bench/tabs", "bench/form"];

/**
 * Builds the app once before all journeys, with pages that are in no other build: one opens any screen by
 * name, the others are for the measurements.
 */
export default async function buildApp(): Promise<void> {
  const { NODE_ENV } = process.env;
  // The test runner has set it otherwise, and React would be its slow build for developers.
  process.env.NODE_ENV = "production";
  await build({
    logLevel: "warn",
    build: {
      outDir: appFolder,
      emptyOutDir: true,
      rolldownOptions: { input: ["index.html", ...pages.map((page) => `tests/${page}.html`)] },
    },
  });
  process.env.NODE_ENV = NODE_ENV;
}
