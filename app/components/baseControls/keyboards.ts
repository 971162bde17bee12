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

export const inputModeOf = (keyboardType: KeyboardType = "default") => inputModes[keyboardType];
