// Installs the project's packages if some are missing or have another version.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));

export function setUp() {
  // Deletes the variable, because many Docker images set it to "production", with which the tests would fail.
  delete process.env.NODE_ENV;
  if (isInstalled()) return;
  console.log("Installing packages…");
  run("npm", ["ci", "--include=dev", "--no-audit", "--no-fund"]);
}

/** Returns whether the installed packages match the lock file. Optional packages may be missing, because some are for other platforms. */
function isInstalled() {
  const list = `${root}node_modules/.package-lock.json`;
  if (!existsSync(list)) return false;
  const installed = packagesOf(list);
  return Object.entries(packagesOf(`${root}package-lock.json`)).every(
    ([path, { version, optional }]) => path === "" || (installed[path] ? installed[path].version === version : optional),
  );
}

const packagesOf = (list) => JSON.parse(readFileSync(list, "utf8")).packages;

/** Runs a command in the project's folder. Ends this process if the command fails. */
export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: "inherit", shell: process.platform === "win32", ...options });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}
