import type { ValidSettings } from "./ValidSettings";

/** The keyboards that callers name, as browsers know them. */
const inputModes = {
  numeric: "decimal",
  "decimal-pad": "decimal",
  "number-pad": "numeric",
  integer: "numeric",
  "two-decimals": "decimal",
  "phone-pad": "tel",
  "email-address": "email",
  url: "url",
  default: "text",
} as const;

export type KeyboardType = keyof typeof inputModes;

export const MOBILE_DIGITS = 11;

const keyboardsOfRules: Partial<Record<NonNullable<ValidSettings["type"]>, KeyboardType>> = { mobile: "phone-pad", email: "email-address" };

/** Without a keyboard of its own, a field takes the one that suits what it asks for. */
export function inputModeOf(keyboardType?: KeyboardType, rule?: ValidSettings["type"]) {
  return inputModes[keyboardType ?? (rule && keyboardsOfRules[rule]) ?? "default"];
}

/** "+86 138-0013-8000", as address books write it, gives "13800138000". No mobile number begins with 86 itself. */
export const mobileNumberIn = (text: string) =>
  text
    .normalize("NFKC")
    .replace(/\D/g, "")
    .replace(/^(00)?86/, "");

/** The digits before the point and, if there is one, those behind it. */
const digitsIn = (text: string) =>
  text
    .normalize("NFKC")
    .split(/[.。]/)
    .map((part) => part.replace(/\D/g, ""));

/**
 * The digits before the point: "1,200 元" gives "1200". The point itself stays, and nothing comes after it;
 * without it, typing "1200.5" would give ten times as much.
 */
export function wholeNumberIn(text: string): string {
  const [whole = "", fraction] = digitsIn(text);
  return whole && fraction !== undefined ? `${whole}.` : whole;
}

/** The number with at most two digits behind its point: "33.335 %" gives "33.33". */
function twoDecimalsIn(text: string): string {
  const [whole = "", fraction] = digitsIn(text);
  return fraction === undefined ? whole : `${whole || "0"}.${fraction.slice(0, 2)}`;
}

/** What a field takes of the text in it. Phones put a blank behind an address that they complete, which nobody sees. */
export function writtenOn(keyboardType: KeyboardType | undefined, text: string): string {
  if (keyboardType === "number-pad") return text.normalize("NFKC").replace(/\D/g, "");
  if (keyboardType === "integer") return wholeNumberIn(text);
  if (keyboardType === "two-decimals") return twoDecimalsIn(text);
  return keyboardType === "email-address" ? text.replace(/\s/g, "") : text;
}
