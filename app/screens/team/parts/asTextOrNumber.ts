import { asString } from "@/common/asString";

/** A figure that the server has written for people to read, as a text or as a number. */
export const asTextOrNumber = (value: unknown): string | number | undefined => (typeof value === "number" ? value : asString(value));
