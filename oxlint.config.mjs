import { readdirSync } from "node:fs";

/**
 * The layers of `app/`, from the top to the bottom. A folder may import only from the layers below it. To notify a higher
 * layer, it offers a subscription; to open a screen, it uses the screen's name.
 */
const layers = [
  ["shell"],
  ["screens", "home"],
  ["cards"],
  ["screen"],
  ["components"],
  ["links"],
  ["store"],
  ["net"],
  ["storage"],
  ["navigation"],
  ["common"],
  ["native"],
];

/** The folders that the files `@/common` and `@/uiKit` re-export from. These folders can't import them, as that would be a circular import. */
const reexportedFolders = {
  common: new Set(["store", "net", "storage", "navigation", "common", "native"]),
  uiKit: new Set(["screen", "components", "links", "store", "net", "storage", "navigation", "common", "native"]),
};

const advice =
  'Lower layers can\'t import from higher ones (see "Folder layout" in README.md). Offer a subscription, or open the screen by its name.';

function layerRule(folder, layer) {
  const above = layers.slice(0, layer).flat();
  const beside = layers[layer].filter((other) => other !== folder);
  const forbidden = [...above, ...beside];
  const patterns = [
    // The rules below only match imports that begin with `@/`.
    { regex: `^(\\.\\./)+(${layers.flat().join("|")})(/|$)`, message: "Import files of other folders with @/folder/file." },
  ];
  if (forbidden.length > 0) patterns.push({ regex: `^@/(${forbidden.join("|")})(/|$)`, message: advice });
  for (const [barrel, below] of Object.entries(reexportedFolders)) {
    if (below.has(folder))
      patterns.push({
        regex: `^@/${barrel}$`,
        message: "Import the file itself: this one re-exports files of this folder, which would be a circular import.",
      });
  }
  return { files: [`app/${folder}/**`], rules: { "no-restricted-imports": ["error", { patterns }] } };
}

const areas = readdirSync(new URL("app/screens", import.meta.url));

const areaRule = {
  files: ["app/screens/**"],
  rules: {
    "no-restricted-imports": [
      "error",
      {
        patterns: [
          { regex: "^@/(shell|home)(/|$)", message: advice },
          { regex: "^@/screens/", message: "Areas can't import each other's files. Open the screen by its name." },
          { regex: `^(\\.\\./)+(${areas.join("|")})/`, message: "Areas can't import each other's files." },
        ],
      },
    ],
  },
};

export default {
  plugins: ["typescript", "unicorn", "oxc", "import", "react", "jsx-a11y", "vitest"],
  categories: { correctness: "error", suspicious: "error" },
  rules: {
    "import/no-cycle": "error",
    "import/no-unassigned-import": "off",
    // TypeScript checks this, and also knows imports such as "./bridge.js?raw".
    "import/default": "off",
    "react/react-in-jsx-scope": "off",
    "unicorn/consistent-function-scoping": "off",
    "no-underscore-dangle": "off",
    "typescript/no-explicit-any": "error",
    "typescript/consistent-type-imports": "error",
    // `import { type User }` would still load the file.
    "typescript/no-import-type-side-effects": "error",
    eqeqeq: ["error", "always", { null: "ignore" }],
    // Some browser tests only wait for elements. Closing the app after each test fails if the page had errors.
    "vitest/expect-expect": ["error", { assertFunctionNames: ["expect", "**.waitFor", "app.waitForMainScreen", "expectSameWhenReopened"] }],
    "vitest/no-standalone-expect": ["error", { additionalTestBlockFunctions: ["afterEach"] }],
  },
  overrides: [
    ...layers.flatMap((folders, layer) => folders.filter((f) => f !== "screens").map((folder) => layerRule(folder, layer))),
    areaRule,
  ],
  ignorePatterns: ["dist", "node_modules"],
};
