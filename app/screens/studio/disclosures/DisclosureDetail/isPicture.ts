import { extension } from "@/common/displayText";

const endings = new Set([".png", ".jpg", ".jpeg", ".bmp", ".gif"]);

/** By the end of its address alone; what follows a "?" counts, too. */
export const isPicture = (url: string): boolean => endings.has(extension(url) ?? "");
