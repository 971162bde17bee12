// npm test: runs all checks, the unit and integration tests, and the browser tests. Arguments are passed to Vitest: npm test login
import { spawnSync } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";
import { needChromium } from "./chromium.mjs";
import { root, run, setUp } from "./setup.mjs";

setUp();
process.env.CHROMIUM = needChromium();
run("npm", ["run", "check", "--silent"]);

const report = `${root}node_modules/.cache/test-report.json`;
rmSync(report, { force: true });
const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`];
const { status } = spawnSync("npx", ["vitest", "run", ...reporters, ...process.argv.slice(2)], { cwd: root, stdio: "inherit" });

const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, "utf8"));
console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
process.exit(status ?? 1);
