// Part of npm run check: finds CSS classes and variables that aren't defined, and values of `data-lines` without a CSS rule. Browsers
// ignore them without an error.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, resolve } from "node:path";
import { runnerImport } from "vite";

const alias = { "@": resolve("app") };

/** Replaces a text by spaces. Keeps its line breaks, so that the reported line numbers are right. */
const blank = (text) => text.replace(/[^\n]/g, " ");
const withoutComments = (css) => css.replace(/\/\*[^]*?\*\//g, blank);

const files = ["app", "gallery"].flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, file)));
const contents = new Map(
  files
    .filter((file) => /\.(css|tsx?)$/.test(file))
    .map((file) => {
      const text = readFileSync(file, "utf8");
      return [file, file.endsWith(".css") ? withoutComments(text) : text];
    }),
);

const faults = [];
const fault = (file, { index }, text) => {
  const line = contents.get(file).slice(0, index).split("\n").length;
  faults.push(`${file}:${line}: ${text}`);
};

const matches = (pattern) => [...contents].flatMap(([file, text]) => [...text.matchAll(pattern)].map((match) => [file, match]));

/** The names of the classes in each style sheet. */
const classes = new Map();
const classesOf = (sheet) => {
  if (!classes.has(sheet)) {
    const selectors = (contents.get(sheet) ?? "").replace(/"[^"\n]*"|:[^;{}]*;/g, blank);
    classes.set(sheet, new Set(Array.from(selectors.matchAll(/\.(-?[a-z_][\w-]*)/gi), ([, name]) => name)));
  }
  return classes.get(sheet);
};

for (const [file, [, styles, path]] of matches(/import (\w+) from "([^"]+\.module\.css)"/g)) {
  const sheet = path.startsWith("@/") ? join("app", path.slice(2)) : join(dirname(file), path);
  for (const used of contents.get(file).matchAll(new RegExp(`\\b${styles}(?:\\.(\\w+)|\\["([^"]+)"\\])`, "g")))
    if (!classesOf(sheet).has(used[1] ?? used[2])) fault(file, used, `${sheet} has no class .${used[1] ?? used[2]}`);
}

for (const [file, composed] of matches(/composes: ([^;]+?) from "([^"]+)"/g)) {
  const sheet = join(dirname(file), composed[2]);
  for (const name of composed[1].split(/\s+/)) if (!classesOf(sheet).has(name)) fault(file, composed, `${sheet} has no class .${name}`);
}

/** The CSS variables that the theme, a style sheet or an element's `style` sets. */
const variables = new Set(matches(/(?:["'`]|^\s*|[{;]\s*)(--[\w-]+)["'`]?\]?\s*[:,]/gm).map(([, [, name]]) => name));
globalThis.document = { getElementById: () => null };
const { module: theme } = await runnerImport(resolve("app/common/applyTheme.ts"), { configFile: false, resolve: { alias } });
theme.applyTheme({ style: { setProperty: (name) => variables.add(name) } });

for (const [file, used] of matches(/var\((--[\w-]+)/g)) if (!variables.has(used[1])) fault(file, used, `nothing sets ${used[1]}`);

const frame = contents.get(join("app", "navigation", "frame.css"));
for (const [file, used] of matches(/data-lines=\{([^}]*)\}/g))
  for (const [count] of used[1].matchAll(/\d+/g))
    if (!frame.includes(`[data-lines="${count}"]`)) fault(file, used, `frame.css has no rule for ${count} lines`);

if (faults.length > 0) {
  console.error(faults.join("\n"));
  process.exitCode = 1;
}
