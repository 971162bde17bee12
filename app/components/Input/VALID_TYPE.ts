/** The rules that `Input` supports. */
export const VALID_TYPE = { PHONE: "PHONE", EMAIL: "EMAIL", TEL: "TEL", LENGTH: "LENGTH", CUSTOM: "CUSTOM" } as const;
