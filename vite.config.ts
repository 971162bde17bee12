import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import { oldestBrowsers } from "./scripts/oldestBrowsers.mjs";

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url));

/** What frames every screen or the first form: the back arrows, the tabs, and what tells that there is no network to fetch a picture from. */
const framePictures = /\/img\/(back[\w-]*|tabbar\/[\w-]+|common\/no-network|logo|login\/(check(-blank)?|mobile|password))\.svg$/;

/**
 * What several areas share comes in a few files, too: one by one it would be a hundred. The tests' own pages stay out of
 * them, since what such a page does by being loaded must happen in it alone.
 */
const isAppCode = (id: string) => id.startsWith(folder("app/")) || id.includes("/node_modules/");

/** How long the plugins took is news for nobody who starts the app. */
const checks = { pluginTimings: false };

const appendsStyles = "document.head.appendChild(";

/**
 * What stands in the page shows before the app's styles have come; its scripts still wait for them. Those that a screen
 * brings along later go below them, or they would count less than what every screen stands on.
 */
const stylesLast: Plugin = {
  name: "styles-last",
  transformIndexHtml: {
    order: "post",
    handler(page) {
      const styles = page.match(/ *<link rel="stylesheet"[^>]*>\n/g) ?? [];
      return styles.reduce((rest, link) => rest.replace(link, ""), page).replace("  </body>", () => `${styles.join("")}  </body>`);
    },
  },
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      if (!code.includes(appendsStyles)) this.error("Vite adds a screen's styles to the page in another way than before");
      return { code: code.replace(appendsStyles, "document.body.appendChild("), map: null };
    },
  },
};

/** As its file begins: "#20x20". */
const sizeMark = (name: string) =>
  readFileSync(folder(`img/${name}.svg`), "utf8").replace(/^<svg [^>]*?width="(\d+)" height="(\d+)".*/s, "#$1x$2");

/**
 * Behind its address each picture has its size, by which it gets its place before it has come. A build has it under a
 * name that changes with its content. Elsewhere the plain address will do: hundreds of pictures that load as modules
 * take longer than the unit tests do.
 */
const pictureAddresses: Plugin = {
  name: "picture-addresses",
  transform: {
    filter: { id: /\/common\/images\//, code: /\bpicture\("/ },
    handler(code) {
      const isBuild = this.environment.mode === "build";
      const imports: string[] = [];
      const named = code.replace(/\bpicture\("([^"]+)"\)/g, (call, name: string) => {
        if (isBuild) imports.push(`import picture${imports.length} from "/img/${name}.svg?url";`);
        return `(${isBuild ? `picture${imports.length - 1}` : call} + "${sizeMark(name)}")`;
      });
      return { code: `${named}\n${imports.join("\n")}`, map: null };
    },
  },
};

export default defineConfig({
  plugins: [react({ jsxImportSource: "@/common/jsx" }), stylesLast, pictureAddresses],
  resolve: { alias: { "@": folder("app"), "@sandbox": folder("sandbox"), "@tests": folder("tests") } },
  build: {
    target: Object.entries(oldestBrowsers).map(([name, version]) => name + version),
    chunkSizeWarningLimit: 4000,
    // Any other picture is fetched when it shows; inlined, hundreds of them would weigh on every start.
    assetsInlineLimit: (file) => framePictures.test(file),
    // Browsers that don't know this kind of link load the same files a little later.
    modulePreload: { polyfill: false },
    rolldownOptions: {
      checks,
      output: {
        // Some servers refuse files without an extension, such as licences.
        assetFileNames: ({ names: [name = ""] }) => `assets/[name]-[hash]${name.includes(".") ? "[extname]" : ".txt"}`,
        codeSplitting: {
          groups: [
            // One file for all that every start needs: on a phone, each further file takes longer than its content.
            { name: "ground", tags: ["$initial"], test: isAppCode, priority: 10 },
            { name: "home", test: /\/app\/home\/(?!OlderHome)/, priority: 5 },
            { name: "shared", test: isAppCode, minShareCount: 4, priority: 3 },
            { name: "pairs", test: isAppCode, minShareCount: 2, maxSize: 60_000, priority: 1 },
          ],
        },
      },
    },
  },
  // The worker that keeps the app on the phone is known by its address, whatever is in it.
  worker: {
    rolldownOptions: {
      checks,
      output: { entryFileNames: ({ name }) => (name === "buildWorker" ? "[name].js" : "assets/[name]-[hash].js") },
    },
  },
  test: {
    restoreMocks: true,
    // Patience for what comes by itself: a machine may be busy with other work.
    expect: { poll: { timeout: 20_000 } },
    testTimeout: 20_000,
    hookTimeout: 20_000,
    projects: [
      {
        extends: true,
        test: {
          name: "units",
          environment: "happy-dom",
          include: ["{app,sandbox,scripts}/**/*.test.{ts,tsx}"],
          isolate: false,
          setupFiles: ["tests/support/beginAnew.ts", "tests/support/endTimers.ts"],
        },
      },
      {
        extends: true,
        test: {
          name: "integration",
          environment: "happy-dom",
          include: ["tests/integration/**/*.test.ts"],
          isolate: false,
          setupFiles: "tests/integration/setup.ts",
          // The first test of a process also loads the code of its screens.
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        extends: true,
        test: {
          name: "journeys",
          environment: "node",
          include: ["tests/**/*.test.ts"],
          exclude: ["tests/integration/**"],
          globalSetup: "tests/buildApp.ts",
          isolate: false,
          // Else the pages for customers would come without their styles.
          css: true,
          setupFiles: "tests/support/endJourneys.ts",
          // Enough for a machine that is busy with something else. A step that finds nothing fails by itself, earlier.
          expect: { poll: { timeout: 60_000 } },
          testTimeout: 240_000,
          hookTimeout: 240_000,
        },
      },
    ],
  },
});
