// npm run build -- enterprise.json: builds the app into dist/ for a deployment, whose settings are in that file.
import { setUp } from "./setup.mjs";

setUp();
process.argv.splice(2, 0, "scripts/build/build.ts");
await import("./run.mjs");
