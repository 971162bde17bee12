// Part of npm run check: finds uses of functions that the oldest supported browsers lack. Compiles the app with types in which
// these functions may be undefined, so that the code has to test them: `navigator.storage?.estimate?.()`, `if (window.Notification)`.
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { oldestBrowsers } from "./oldestBrowsers.mjs";
import { run } from "./setup.mjs";

/** Missing browser functions that app/native/polyfills.ts adds. */
const polyfills = ["URL/canParse_static"];

const { chrome, safari } = oldestBrowsers;
const versions = { chrome_android: chrome, webview_android: chrome, safari_ios: safari };

const { api } = JSON.parse(readFileSync("node_modules/@mdn/browser-compat-data/data.json", "utf8"));

/**
 * Returns whether a supported browser lacks a feature, named as in MDN: "URL/canParse_static". Unknown features count as supported. So do
 * the members of a missing object, because the code has to test the object itself.
 */
function isMissing(feature) {
  const [owner, member] = feature.split("/");
  if (polyfills.includes(feature) || (member && api[owner] && isMissing(owner))) return false;
  const support = (member ? (api[owner]?.[member] ?? api[member]) : api[owner])?.__compat.support;
  return support !== undefined && Object.entries(versions).some(([browser, version]) => ![support[browser]].flat().some(supports(version)));
}

const supports = (version) => (entry) =>
  entry &&
  !entry.flags &&
  !entry.prefix &&
  !entry.alternative_name &&
  isReached(entry.version_added, version) &&
  !isReached(entry.version_removed, version);

const isReached = (limit, version) => /^≤?\d/.test(limit) && compare(limit.replace("≤", ""), version) <= 0;
const compare = (one, other) => one.localeCompare(other, "en", { numeric: true });

/** A pattern for each kind of declaration, and a replacement that allows the declared value to be undefined. */
const optionalForms = [
  [/^( {4}(?:readonly )?\w+)(?=[:(<])/, "$1?"],
  [/^ {4}get (\w+)\(\): /, "    $1?: "],
  [/^ {4}set .*/, ""],
  [/^(declare |    )var (\w+): \{$/, "$1var $2: undefined | {"],
  [/^(declare |    )var (\w+): ([^{]+);$/, "$1var $2: undefined | ($3);"],
  [/^(declare |    )function (\w+)(.*\)): (.*);$/, "$1var $2: undefined | ($3 => $4);"],
];

function optional(declaration) {
  const [form, replacement] = optionalForms.find(([pattern]) => pattern.test(declaration)) ?? [];
  return form ? declaration.replace(form, replacement) : declaration;
}

/**
 * Returns TypeScript's browser types with the missing features marked as optional. The name of a feature is in the link to MDN above
 * its first declaration. Its other declarations, such as a setter, follow without a link.
 */
function typesOfOldest(types) {
  let feature, name;
  const lines = types.split("\n").map((line) => {
    const described = /\[MDN Reference\]\(https:\/\/developer\.mozilla\.org\/docs\/Web\/API\/([\w/]+)\)/.exec(line)?.[1];
    if (described) [feature, name] = [described, undefined];
    const declared = /^(?:declare |interface | {4})(?:readonly |get |set |var |function )?(\w+)(?=[:(< ])/.exec(line)?.[1];
    if (!declared) return line;
    // Constructors have no link, and are found by their name.
    if (/^declare var \w+: \{$/.test(line)) return isMissing(declared) ? optional(line) : line;
    name ??= declared;
    return feature && name === declared && isMissing(feature) ? optional(line) : line;
  });
  return lines.join("\n");
}

const folder = resolve("node_modules/.cache/oldest-browsers");
const write = (file, text) => {
  mkdirSync(dirname(`${folder}/${file}`), { recursive: true });
  writeFileSync(`${folder}/${file}`, text);
};

const typeScript = `node_modules/@typescript/typescript-${process.platform}-${process.arch}/lib`;
// With `libReplacement`, TypeScript loads the browser types from this package.
write("node_modules/@typescript/lib-dom/index.d.ts", typesOfOldest(readFileSync(`${typeScript}/lib.dom.d.ts`, "utf8")));
// Checks that TypeScript uses these types: it must report an error here, because iPhones lack `vibrate`.
write("trial.ts", "// @ts-expect-error\nnavigator.vibrate(1);\n");
write(
  "tsconfig.json",
  JSON.stringify({
    extends: resolve("tsconfig.json"),
    // Leaves out Node's types, which also contain functions that browsers lack.
    compilerOptions: { libReplacement: true, types: ["vite/client"] },
    files: ["trial.ts"],
    include: [resolve("app")],
    exclude: ["test.*", "gallery.tsx"].map((ending) => resolve(`app/**/*.${ending}`)),
  }),
);
run("npx", ["tsc", "-p", folder]);
