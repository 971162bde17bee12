// Installs Chromium if it is missing, and runs a TypeScript file that needs it: node scripts/withBrowser.mjs tests/look.ts [arguments]
import { needChromium } from "./chromium.mjs";
import { setUp } from "./setup.mjs";

setUp();
process.env.CHROMIUM = needChromium();
await import("./run.mjs");
