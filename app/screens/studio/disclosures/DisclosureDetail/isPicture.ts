import { extension } from "@/common/displayText";

const endings = new Set([".png", ".jpg", ".jpeg", ".bmp", ".gif"]);

/** Checks only the end of the address. An address with a query, such as "a.png?x=1", isn't recognised. */
export const isPicture = (url: string): boolean => endings.has(extension(url) ?? "");
