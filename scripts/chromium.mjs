// Finds a Chromium for the browser tests. If it is missing, installs it on Debian and similar systems, which only works as root.
import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

/** The headless version comes first. It doesn't draw a window around the page, which halves the work of a browser test. */
const names = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome-stable", "google-chrome", "chrome"];
const appFolders = ["/Applications/Chromium.app/Contents/MacOS/Chromium", "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome"];

export function findChromium() {
  const onPath = (process.env.PATH ?? "").split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...onPath, ...appFolders].find(isExecutable);
}

/** Returns the browser's path. Installs the browser if necessary, and ends the process with a message if that isn't possible. */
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
  // Tries the ordinary browser, too, because some releases of Debian have no headless version. Screenshots need the Chinese font.
  for (const browser of ["chromium-headless-shell", "chromium"]) {
    const { status } = spawnSync("apt-get", ["install", "-y", "-qq", browser, "fonts-noto-cjk"], {
      env,
      stdio: ["ignore", "ignore", "inherit"],
    });
    if (status === 0) break;
  }
  return findChromium();
}
