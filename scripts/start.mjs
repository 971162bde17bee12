// npm start: builds the app and serves it together with the sandbox.
// PORT (4173), HOST (this machine only) and EDITION (plexa) change what is served.
import { run, setUp } from "./setup.mjs";

/** Not `dist/`, which is only for deployments. */
const folder = "node_modules/.cache/app";

setUp();
run("npx", ["vite", "build", "--logLevel", "warn", "--outDir", folder]);
process.argv.splice(2, 0, "sandbox/main.ts", folder);
await import("./run.mjs");
