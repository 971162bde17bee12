// npm run dev: serves the app with hot reload, the sandbox, and all components at /gallery/.
import { setUp } from "./setup.mjs";

setUp();
process.argv.splice(2, 0, "sandbox/dev.ts");
await import("./run.mjs");
