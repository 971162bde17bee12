/** This machine has no certificate, and neither has one that sends the app itself without TLS, as to a phone in the same network. */
const lacksTls = (host: string) =>
  /^(localhost|127\.0\.0\.1|\[::1\])$/i.test(host) || (location.protocol === "http:" && location.hostname === host);

/** The same address by TLS, where that can be had. */
export const toHttps = (address: string): string =>
  address.replace(/^http:(\/\/(\[.*?\]|[^/:?#]*))/i, (start, rest: string, host: string) => (lacksTls(host) ? start : `https:${rest}`));
