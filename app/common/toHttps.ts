/** True for this machine, and for a host that serves the app itself without TLS, for example to a phone in the same network. */
const lacksTls = (host: string) =>
  /^(localhost|127\.0\.0\.1|\[::1\])$/i.test(host) || (location.protocol === "http:" && location.hostname === host);

/** Changes "http:" to "https:", unless the host has no certificate. */
export const toHttps = (address: string): string =>
  address.replace(/^http:(\/\/(\[.*?\]|[^/:?#]*))/i, (start, rest: string, host: string) => (lacksTls(host) ? start : `https:${rest}`));
