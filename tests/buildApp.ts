import { fileURLToPath } from "node:url";
import { build } from "vite";

/** Where the built app lies for the journeys, apart from the one that `npm start` serves. */
export const appFolder = fileURLToPath(new URL("../node_modules/.cache/app-under-test", import.meta.url));

/**
 * Builds the app once before all journeys, with two pages that are in no other build: one opens any
 * screen by name, the other is the yardstick of the measurements.
 */
export default async function buildApp(): Promise<void> {
  await build({
    logLevel: "warn",
    build: { outDir: appFolder, emptyOutDir: true, rolldownOptions: { input: ["index.html", "tests/look/index.html", "tests/bench/index.html"] } },
  });
}
