import { toHttps } from "@/common/toHttps";

/** Returns the address for downloading a media file: with https, except on localhost, and with encoded special characters. */
export function mediaAddress(address: string): string {
  const secure = toHttps(address);
  return isEncoded(secure) ? secure : encodeURI(secure);
}

function isEncoded(address: string): boolean {
  try {
    return decodeURIComponent(address) !== address;
  } catch {
    // The address contains a "%" that encodes nothing, so it hasn't been encoded yet.
    return false;
  }
}
