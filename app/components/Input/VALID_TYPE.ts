/** The rules that `Input` knows. */
export const VALID_TYPE = { PHONE: "PHONE", EMAIL: "EMAIL", TEL: "TEL", LENGTH: "LENGTH", CUSTOM: "CUSTOM" } as const;
