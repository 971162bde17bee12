import { escapeText } from "../pictures/svgPicture";

export const factTable = (facts: readonly (readonly [label: string, value: string])[]): string =>
  `<table>${facts.map(([label, value]) => `<tr><th>${label}</th><td>${escapeText(value)}</td></tr>`).join("")}</table>`;
