import { theme } from "./theme";

const kebab = (name: string) => name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);

function* customProperties(prefix: string, values: object): Generator<[name: string, value: string]> {
  for (const [key, value] of Object.entries(values)) {
    const name = `${prefix}-${kebab(key)}`;
    if (typeof value === "object") yield* customProperties(name, value);
    else yield [name, typeof value === "number" ? `${value}px` : value];
  }
}

/** The weight of names, titles and figures. Phones without a medium weight would draw 500 as regular text. */
const fontWeightStrong = "600";

/** Passes the theme to the style sheets as custom properties: `--color-primary`, `--color-form-border`, `--font-size-main` and so on. */
export function applyTheme(root: HTMLElement = document.documentElement): void {
  const properties = [
    ...customProperties("--color", theme.color),
    ...customProperties("--font-size", theme.fontSize),
    ["--font-weight-strong", fontWeightStrong] as const,
  ];
  for (const [name, value] of properties) root.style.setProperty(name, value);
}
