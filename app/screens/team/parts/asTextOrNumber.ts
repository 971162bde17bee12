import { asString } from "@/common/outsideValues";

/** Returns the value if it is a text or a number. The server sends many figures ready to be shown, some as text and some as numbers. */
export const asTextOrNumber = (value: unknown): string | number | undefined => (typeof value === "number" ? value : asString(value));
