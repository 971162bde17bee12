import type { ValidSettings } from "./ValidSettings";

/** The keyboards that callers name, as browsers know them. */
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

/** Returns the field's own keyboard, or the one that suits its validation rule. A mobile number always gets the phone's. */
export const keyboardOf = (keyboardType?: KeyboardType, rule?: ValidSettings["type"]): KeyboardType =>
  rule === "mobile" ? "phone-pad" : (keyboardType ?? (rule && keyboardsOfRules[rule]) ?? "default");

export const inputModeOf = (keyboard: KeyboardType) => inputModes[keyboard];

/**
 * "+86 138-0013-8000", as address books write it, gives "13800138000". No mobile number begins with 86 itself. A foreign
 * number keeps its "+", without which "+1 381 234 5678" would be a Chinese one.
 */
export const mobileNumberIn = (text: string) =>
  text
    .normalize("NFKC")
    .replace(/[^+\d]/g, "")
    .replace(/^\+(?=8?$|86)/, "")
    .replace(/(?!^)\+/g, "")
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

/** Functions that reduce a typed or pasted text to what the field accepts. Keyboards without one accept everything. */
export const textFilters: Partial<Record<KeyboardType, (text: string) => string>> = {
  "number-pad": (text) => text.normalize("NFKC").replace(/\D/g, ""),
  integer: wholeNumberIn,
  "two-decimals": twoDecimalsIn,
  "phone-pad": mobileNumberIn,
  code: (text) => text.normalize("NFKC").replace(/\s/g, ""),
  // Phones add an invisible blank to an address that they complete.
  "email-address": (text) => text.replace(/\s/g, ""),
};
