import { md5 } from "js-md5";

export const md5Utils = {
  /** Returns the digest of the text's UTF-8 bytes, in lower-case hexadecimal. */
  hexMD5: (text: string): string => md5(text),
};
