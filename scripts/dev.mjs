// npm run dev: the app with hot reload beside the sandbox, and the component gallery at /gallery/.
import { setUp } from "./setup.mjs";

setUp();
process.argv.splice(2, 0, "sandbox/dev.ts");
await import("./run.mjs");
