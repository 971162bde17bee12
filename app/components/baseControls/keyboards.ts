import type { ValidSettings } from "./ValidSettings";

/** The browser's `inputmode` for each type of keyboard. */
const inputModes = {
  "number-pad": "numeric",
  integer: "numeric",
  "two-decimals": "decimal",
  "phone-pad": "tel",
  code: "text",
  "email-address": "email",
  url: "url",
  default: "text",
} as const;

export type KeyboardType = keyof typeof inputModes;

export const MOBILE_DIGITS = 11;

const keyboardsOfRules: Partial<Record<NonNullable<ValidSettings["type"]>, KeyboardType>> = {
  mobile: "phone-pad",
  email: "email-address",
  IDNum: "code",
};

/** Returns the field's own keyboard, or the one that suits its validation rule. The rule "mobile" always gives "phone-pad". */
export const keyboardOf = (keyboardType?: KeyboardType, rule?: ValidSettings["type"]): KeyboardType =>
  rule === "mobile" ? "phone-pad" : (keyboardType ?? (rule && keyboardsOfRules[rule]) ?? "default");

export const inputModeOf = (keyboard: KeyboardType) => inputModes[keyboard];

/**
 * Returns a mobile number without the country code and punctuation: "+86 138-0013-8000" gives "13800138000". Chinese
 * mobile numbers never begin with 86, so these digits are always the country code. Foreign numbers keep their "+",
 * because "+1 381 234 5678" would otherwise look like a Chinese number.
 */
export const mobileNumberIn = (text: string) =>
  text
    .normalize("NFKC")
    .replace(/[^+\d]/g, "")
    .replace(/^\+(?=8?$|86)/, "")
    .replace(/(?!^)\+/g, "")
    .replace(/^(00)?86/, "");

/** Returns the digits before the point and, if there is a point, those after it. */
const digitsIn = (text: string) =>
  text
    .normalize("NFKC")
    .split(/[.。]/)
    .map((part) => part.replace(/\D/g, ""));

/**
 * Returns the digits before the point: "1,200 元" gives "1200". The point itself is kept. Without it, typing "1200.5"
 * would give "12005".
 */
export function wholeNumberIn(text: string): string {
  const [whole = "", fraction] = digitsIn(text);
  return whole && fraction !== undefined ? `${whole}.` : whole;
}

/** Returns the number with at most two decimals: "33.335 %" gives "33.33". */
function twoDecimalsIn(text: string): string {
  const [whole = "", fraction] = digitsIn(text);
  return fraction === undefined ? whole : `${whole || "0"}.${fraction.slice(0, 2)}`;
}

/** Functions that reduce a typed or pasted text to what the field accepts. Keyboards without a function accept every text. */
export const textFilters: Partial<Record<KeyboardType, (text: string) => string>> = {
  "number-pad": (text) => text.normalize("NFKC").replace(/\D/g, ""),
  integer: wholeNumberIn,
  "two-decimals": twoDecimalsIn,
  "phone-pad": mobileNumberIn,
  code: (text) => text.normalize("NFKC").replace(/\s/g, ""),
  // Phones add a blank when they complete an address.
  "email-address": (text) => text.replace(/\s/g, ""),
};
