/** "weixin:" opens WeChat. */
const allowedProtocols = new Set(["http:", "https:", "tel:", "weixin:"]);

/** Opens web addresses in the browser, and phone numbers and WeChat in their apps. */
export const linking = {
  canOpen(address: string): boolean {
    return parse(address) !== undefined;
  },

  /** Opens nothing and returns false if `canOpen` doesn't accept the address. */
  open(address: string): boolean {
    const url = parse(address);
    if (!url) return false;
    const link = document.createElement("a");
    link.href = url.href;
    // Prevents the opened page from accessing the app.
    link.rel = "noopener noreferrer";
    if (url.protocol.startsWith("http")) link.target = "_blank";
    link.click();
    return true;
  },
};

function parse(address: string): URL | undefined {
  try {
    const url = new URL(address);
    return allowedProtocols.has(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}
