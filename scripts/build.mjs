// npm run build -- enterprise.json: builds the app with the settings of an enterprise, and writes it to dist/.
import { setUp } from "./setup.mjs";

setUp();
process.argv.splice(2, 0, "scripts/build/build.ts");
await import("./run.mjs");
