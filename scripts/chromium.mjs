// Finds a Chromium for the browser tests; on Debian and its kin it is installed where that is allowed.
import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

/** The one without a window comes first: it draws nothing of its own around each page, which halves the work of a journey. */
const names = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome-stable", "google-chrome", "chrome"];
const appFolders = ["/Applications/Chromium.app/Contents/MacOS/Chromium", "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome"];

export function findChromium() {
  const onPath = (process.env.PATH ?? "").split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...onPath, ...appFolders].find(isExecutable);
}

/** The browser's path, after installing it if need be; ends the process with a clear line when there is none to be had. */
export function needChromium() {
  const found = findChromium() ?? (mayInstall() ? installed() : undefined);
  if (found) return found;
  console.error("The browser tests need Chromium: install it (Debian: apt-get install chromium fonts-noto-cjk) or name it in CHROMIUM.");
  return process.exit(1);
}

function isExecutable(path) {
  try {
    accessSync(path, constants.X_OK);
    return Boolean(path);
  } catch {
    return false;
  }
}

const mayInstall = () => process.getuid?.() === 0 && spawnSync("apt-get", ["--version"]).status === 0;

function installed() {
  console.log("Installing Chromium…");
  const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
  spawnSync("apt-get", ["update", "-qq"], { env, stdio: "ignore" });
  // The font draws the Chinese texts in the pictures that the tests take. Not every release has the one without a window.
  for (const browser of ["chromium-headless-shell", "chromium"]) {
    const { status } = spawnSync("apt-get", ["install", "-y", "-qq", browser, "fonts-noto-cjk"], {
      env,
      stdio: ["ignore", "ignore", "inherit"],
    });
    if (status === 0) break;
  }
  return findChromium();
}
