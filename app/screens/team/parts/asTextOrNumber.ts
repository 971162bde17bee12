import { asString } from "@/common/asString";

/** Returns the value if it is a text or a number. The server sends many figures as either of them, ready to be shown. */
export const asTextOrNumber = (value: unknown): string | number | undefined => (typeof value === "number" ? value : asString(value));
