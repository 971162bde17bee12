// npm start: builds the app and serves it together with the sandbox.
// Environment variables: PORT (4173 by default), HOST (only this machine by default), and EDITION=plexa for the Plexa edition.
import { run, setUp } from "./setup.mjs";

/** A folder of its own, because `dist/` is only for deployments. */
const folder = "node_modules/.cache/app";

setUp();
run("npx", ["vite", "build", "--logLevel", "warn", "--outDir", folder]);
process.argv.splice(2, 0, "sandbox/main.ts", folder);
await import("./run.mjs");
