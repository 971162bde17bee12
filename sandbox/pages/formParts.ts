import { escapeText } from "../pictures/svgPicture";

/** CSS of the forms on the enterprise's pages. */
export const formStyle = `
label { display: block; margin-bottom: 14px; color: var(--secondary-text); font-size: 13px; }
input { box-sizing: border-box; width: 100%; margin-top: 4px; padding: 10px; border: 1px solid #ddd; border-radius: 6px; font: inherit; font-size: 16px; }
fieldset { margin: 0; padding: 0; border: 0; }
fieldset button { width: 100%; padding: 10px; border: 0; border-radius: 22px; background: var(--primary); color: #fff; font: inherit; }
fieldset:disabled { opacity: 0.5; }`;

interface Field {
  name: string;
  label: string;
  value: string;
  type?: "text" | "tel";
}

export const formField = ({ name, label, value, type = "text" }: Field) =>
  `<label>${label}<input type="${type}" name="${name}" value="${escapeText(value)}" maxlength="20" required></label>`;

/** Returns hidden fields with the values of the query that aren't in `filledIn`, so that the form sends them, too. */
export const hiddenFields = (query: URLSearchParams, filledIn: readonly string[]) =>
  [...query]
    .filter(([name]) => !filledIn.includes(name))
    .map(([name, value]) => `<input type="hidden" name="${escapeText(name)}" value="${escapeText(value)}">`)
    .join("");
