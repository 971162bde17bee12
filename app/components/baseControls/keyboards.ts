import type { ValidSettings } from "./ValidSettings";

/** The keyboards that callers name, as browsers know them. */
const inputModes = {
  numeric: "decimal",
  "decimal-pad": "decimal",
  "number-pad": "numeric",
  integer: "numeric",
  "phone-pad": "tel",
  "email-address": "email",
  url: "url",
  default: "text",
} as const;

export type KeyboardType = keyof typeof inputModes;

const keyboardsOfRules: Partial<Record<NonNullable<ValidSettings["type"]>, KeyboardType>> = { mobile: "phone-pad", email: "email-address" };

/** Without a keyboard of its own, a field takes the one that suits what it asks for. */
export function inputModeOf(keyboardType?: KeyboardType, rule?: ValidSettings["type"]) {
  return inputModes[keyboardType ?? (rule && keyboardsOfRules[rule]) ?? "default"];
}

/**
 * The digits before the point: "1,200 元" gives "1200". The point itself stays, and nothing comes after it;
 * without it, typing "1200.5" would give ten times as much.
 */
export function wholeNumberIn(text: string): string {
  const [whole = "", fraction] = text.normalize("NFKC").split(/[.。]/);
  const digits = whole.replace(/\D/g, "");
  return digits && fraction !== undefined ? `${digits}.` : digits;
}
