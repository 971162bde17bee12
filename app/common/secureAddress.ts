/** The same address by TLS, except on this machine. */
export const secureAddress = (address: string): string =>
  address.replace(/^http:(?!\/\/(localhost|127\.0\.0\.1|\[::1\])([:/]|$))/i, "https:");
