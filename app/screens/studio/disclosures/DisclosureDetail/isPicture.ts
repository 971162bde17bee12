import { extension } from "@/common/displayText";

const endings = new Set([".png", ".jpg", ".jpeg", ".bmp", ".gif"]);

/** Checks only the end of the address. With a query, as in "a.png?x=1", it isn't a picture. */
export const isPicture = (url: string): boolean => endings.has(extension(url) ?? "");
