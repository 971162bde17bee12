import { toHttps } from "@/common/toHttps";

/** The address that a media file is fetched from: by TLS, except on this machine, and encoded once. */
export function mediaAddress(address: string): string {
  const secure = toHttps(address);
  return isEncoded(secure) ? secure : encodeURI(secure);
}

function isEncoded(address: string): boolean {
  try {
    return decodeURIComponent(address) !== address;
  } catch {
    // A bare "%": whoever encodes an address leaves none.
    return false;
  }
}
