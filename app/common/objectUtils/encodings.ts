import { md5 as digest } from "js-md5";

/** One byte for each character; a text with characters beyond U+00FF counts as UTF-8. */
function bytesOf(text: string): Uint8Array {
  const isByteString = !/[^\0-\xff]/.test(text);
  return isByteString ? Uint8Array.from(text, (character) => character.charCodeAt(0)) : new TextEncoder().encode(text);
}

export function base64Encode(text: string): string {
  return btoa(Array.from(bytesOf(text), (byte) => String.fromCharCode(byte)).join(""));
}

export const base64Decode = (encoded: string) => atob(encoded);

/** The digest of a byte string. `md5Utils.hexMD5` is the one that the server checks. */
export const md5 = (text: string) => digest(bytesOf(text));
