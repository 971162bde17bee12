// Installs the packages that the project names, when they aren't there or have changed since.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));

const lock = `${root}package-lock.json`;
const installed = `${root}node_modules/.installed-lock.json`;

export function setUp() {
  const wanted = readFileSync(lock, "utf8");
  if (existsSync(installed) && readFileSync(installed, "utf8") === wanted) return;
  console.log("Installing packages…");
  run("npm", ["ci", "--no-audit", "--no-fund"]);
  writeFileSync(installed, wanted);
}

/** Runs a command in the project's folder; ends this process when it fails. */
export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: "inherit", shell: process.platform === "win32", ...options });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}
