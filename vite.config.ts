import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import { oldestBrowsers } from "./scripts/oldestBrowsers.mjs";

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url));

/** The pictures of the navigation and the sign-in, which every start needs, and the one that is shown without a network. */
const inlinedPictures = /\/img\/(back[\w-]*|tabbar\/[\w-]+|common\/no-network|logo|login\/(check(-blank)?|mobile|password))\.svg$/;

/** Returns whether code may be moved to shared files. Code of the tests' own pages may not, because it must run only in its page. */
const isAppCode = (id: string) => id.startsWith(folder("app/")) || id.includes("/node_modules/");

/** Turns off the report of how long the plugins took. */
const checks = { pluginTimings: false };

const appendsStyles = "document.head.appendChild(";

/**
 * Moves the style sheets to the end of the page, so that browsers show the page's own content before they have loaded. The
 * scripts still wait for them. Style sheets that a screen loads later are added behind these, which they must override.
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

/** Returns a picture's size as "#20x20", or an empty text if the file has none, such as an enterprise's own logo. */
function sizeFragment(name: string): string {
  const file = readFileSync(folder(`img/${name}.svg`), "utf8");
  const [, width, height] = /<svg\b[^>]*?\swidth="(\d+)(?:px)?"[^>]*?\sheight="(\d+)(?:px)?"/.exec(file) ?? [];
  return width ? `#${width}x${height}` : "";
}

/**
 * Appends the size of each picture to its address, so that the app can reserve the space before the picture has loaded. A build also
 * imports the pictures, so that their file names change with their content. Development and tests use the plain addresses, because the
 * imports would take longer than all unit tests.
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
        return `(${isBuild ? `picture${imports.length - 1}` : call} + "${sizeFragment(name)}")`;
      });
      return { code: `${named}\n${imports.join("\n")}`, map: null };
    },
  },
};

const kebabCase = (name: string) => name.replace(/(?<=.)[A-Z]/g, "-$&").toLowerCase();

/**
 * Imports each control of antd-mobile from its own file. With the library's index, the first screen would have to load all controls that
 * the app uses anywhere.
 */
const singleControls: Plugin = {
  name: "single-controls",
  apply: "build",
  transform: {
    filter: { code: /from "antd-mobile"/ },
    handler(code) {
      const separated = code.replace(/(import|export) \{([^}]*)\} from "antd-mobile";/g, (_, keyword: string, names: string) =>
        names.replace(/(\w+)(?: as (\w+))?,?/g, (_control, name: string, alias = name) => {
          return `${keyword} { default as ${alias} } from "antd-mobile/es/components/${kebabCase(name)}";`;
        }),
      );
      return { code: separated, map: null };
    },
  },
};

export default defineConfig({
  plugins: [react({ jsxImportSource: "@/common/jsx" }), stylesLast, pictureAddresses, singleControls],
  resolve: { alias: { "@": folder("app"), "@sandbox": folder("sandbox"), "@tests": folder("tests") } },
  build: {
    target: Object.entries(oldestBrowsers).map(([name, version]) => name + version),
    chunkSizeWarningLimit: 4000,
    // Other pictures are loaded when they are shown. Inlining hundreds of them would slow down every start.
    assetsInlineLimit: (file) => inlinedPictures.test(file),
    // Browsers without `modulepreload` load the same files a little later.
    modulePreload: { polyfill: false },
    rolldownOptions: {
      checks,
      output: {
        // Some servers refuse files without an extension, such as licences.
        assetFileNames: ({ names: [name = ""] }) => `assets/[name]-[hash]${name.includes(".") ? "[extname]" : ".txt"}`,
        codeSplitting: {
          groups: [
            // One file for everything that each start needs. On a phone, further requests would take longer than a larger file.
            { name: "ground", tags: ["$initial"], test: isAppCode, priority: 10 },
            { name: "home", test: /\/app\/home\/(?!OlderHome)/, priority: 5 },
            // Few files for code that several areas share, instead of a hundred small ones.
            { name: "shared", test: isAppCode, minShareCount: 4, priority: 3 },
            { name: "pairs", test: isAppCode, minShareCount: 2, maxSize: 60_000, priority: 1 },
          ],
        },
      },
    },
  },
  // Browsers identify the service worker by its address, which therefore must not change with the content.
  worker: {
    rolldownOptions: {
      checks,
      output: { entryFileNames: ({ name }) => (name === "buildWorker" ? "[name].js" : "assets/[name]-[hash].js") },
    },
  },
  test: {
    restoreMocks: true,
    // Long enough for a machine that is busy with other work.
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
          setupFiles: ["tests/support/isolateTestFile.ts", "tests/support/endTimers.ts"],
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
          // Otherwise the pages for customers would have no styles.
          css: true,
          setupFiles: "tests/support/endJourneys.ts",
          // Long enough for a busy machine. A step that doesn't find its element fails earlier by itself.
          expect: { poll: { timeout: 60_000 } },
          testTimeout: 240_000,
          hookTimeout: 240_000,
        },
      },
    ],
  },
});
