export const permissions = {
  /** Returns whether the browser can save pictures. If that needs a permission, the browser asks for it by itself. */
  async mayWriteStorage(): Promise<boolean> {
    return "download" in HTMLAnchorElement.prototype;
  },
};
