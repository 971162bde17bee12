import { createHash } from "node:crypto";

/** 32 lower-case hexadecimal digits, taken over the text's UTF-8 bytes. */
export const md5 = (text: string) => createHash("md5").update(text, "utf8").digest("hex");
