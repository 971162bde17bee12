import { createHash } from "node:crypto";

/** Returns the hash of the text's UTF-8 bytes as 32 lower-case hexadecimal digits. */
export const md5 = (text: string) => createHash("md5").update(text, "utf8").digest("hex");
