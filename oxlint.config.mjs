/**
 * The floor plan of `app/`, from the top to the ground. A folder may use what stands below it and
 * nothing above it or beside it. A lower layer that must tell a higher one something offers a
 * subscription; a screen is opened by its name.
 */
const floors = [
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

/** The two barrels serve the floors above what they gather: `@/common` everything below the components, `@/uiKit` those and the screen base. */
const belowBarrels = {
  common: new Set(["store", "net", "storage", "navigation", "common", "native"]),
  uiKit: new Set(["screen", "components", "links", "store", "net", "storage", "navigation", "common", "native"]),
};

const advice = "Imports run one way (see the map in README.md): offer a subscription, or open the screen by its name.";

function floorRule(folder, floor) {
  const above = floors.slice(0, floor).flat();
  const beside = floors[floor].filter((other) => other !== folder);
  const forbidden = [...above, ...beside];
  const patterns = [
    // What lies in another folder is named from the root, so that the rules below see it.
    { regex: `^(\\.\\./)+(${floors.flat().join("|")})(/|$)`, message: "Name another folder's file from the root: @/folder/file." },
  ];
  if (forbidden.length > 0) patterns.push({ regex: `^@/(${forbidden.join("|")})(/|$)`, message: advice });
  for (const [barrel, below] of Object.entries(belowBarrels)) {
    if (below.has(folder))
      patterns.push({
        regex: `^@/${barrel}$`,
        message: "The barrel is for the floors above: import the file itself, so that no circle forms.",
      });
  }
  return { files: [`app/${folder}/**`], rules: { "no-restricted-imports": ["error", { patterns }] } };
}

const areaRule = {
  files: ["app/screens/**"],
  rules: {
    "no-restricted-imports": [
      "error",
      {
        patterns: [
          { regex: "^@/(shell|home)(/|$)", message: advice },
          { regex: "^@/screens/", message: "One area never imports another's files: open the other's screen by its name." },
          {
            regex:
              "^(\\.\\./)+(account|card|clues|college|customers|discovery|education|growth|headline|helper|im|products|search|studio|team)/",
            message: "One area never imports another's files.",
          },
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
    // The compiler sees to it, and knows what an import with a "?" brings.
    "import/default": "off",
    "react/react-in-jsx-scope": "off",
    "unicorn/consistent-function-scoping": "off",
    "no-underscore-dangle": "off",
    "typescript/no-explicit-any": "error",
    "typescript/consistent-type-imports": "error",
    eqeqeq: ["error", "always", { null: "ignore" }],
    // A journey checks by waiting for what must be seen, and after each test that the page had no error.
    "vitest/expect-expect": ["error", { assertFunctionNames: ["expect", "**.waitFor", "app.waitForMainScreen", "expectSameWhenReopened"] }],
    "vitest/no-standalone-expect": ["error", { additionalTestBlockFunctions: ["afterEach"] }],
  },
  overrides: [
    ...floors.flatMap((folders, floor) => folders.filter((f) => f !== "screens").map((folder) => floorRule(folder, floor))),
    areaRule,
  ],
  ignorePatterns: ["dist", "node_modules"],
};
