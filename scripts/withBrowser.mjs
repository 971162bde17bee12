// Runs what drives a browser, which it brings first: node scripts/withBrowser.mjs tests/look.ts [arguments]
import { needChromium } from "./chromium.mjs";
import { setUp } from "./setup.mjs";

setUp();
process.env.CHROMIUM = needChromium();
await import("./run.mjs");
