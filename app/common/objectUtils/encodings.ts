import { md5 as digest } from "js-md5";

/** Returns one byte for each character, or the UTF-8 bytes of a text with characters beyond U+00FF. */
function bytesOf(text: string): Uint8Array {
  const isByteString = !/[^\0-\xff]/.test(text);
  return isByteString ? Uint8Array.from(text, (character) => character.charCodeAt(0)) : new TextEncoder().encode(text);
}

export function base64Encode(text: string): string {
  return btoa(Array.from(bytesOf(text), (byte) => String.fromCharCode(byte)).join(""));
}

export const base64Decode = (encoded: string) => atob(encoded);

/** Returns the MD5 digest of the bytes from `bytesOf`. For signatures, use `md5Utils.hexMD5`: the server expects UTF-8. */
export const md5 = (text: string) => digest(bytesOf(text));
