// Runs a TypeScript file that needs Chromium, and installs that if necessary: node scripts/withBrowser.mjs tests/look.ts [arguments]
import { needChromium } from "./chromium.mjs";
import { setUp } from "./setup.mjs";

setUp();
process.env.CHROMIUM = needChromium();
await import("./run.mjs");
