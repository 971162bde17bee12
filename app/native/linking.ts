/** The last one starts WeChat. */
const allowed = new Set(["http:", "https:", "tel:", "weixin:"]);

/** Hands an address to the browser or to the app on the phone that it is for. Any other kind of address is refused. */
export const linking = {
  canOpen(address: string): boolean {
    return parse(address) !== undefined;
  },

  /** Answers whether the address was one to open. */
  open(address: string): boolean {
    const url = parse(address);
    if (!url) return false;
    const link = document.createElement("a");
    link.href = url.href;
    // The opened page must not reach back into the app.
    link.rel = "noopener noreferrer";
    if (url.protocol.startsWith("http")) link.target = "_blank";
    link.click();
    return true;
  },
};

function parse(address: string): URL | undefined {
  try {
    const url = new URL(address);
    return allowed.has(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}
