// npm start: builds the app and serves it together with the sandbox.
// PORT (4173), HOST (this machine only) and EDITION (plexa) change what is served.
import { run, setUp } from "./setup.mjs";

setUp();
run("npx", ["vite", "build", "--logLevel", "warn"]);
process.argv[2] = "sandbox/main.ts";
await import("./run.mjs");
