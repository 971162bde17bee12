/** What the app may do on the phone. */
export const permissions = {
  /** Saving pictures. A browser that wants to ask the adviser does so itself when the picture comes. */
  async mayWriteStorage(): Promise<boolean> {
    return "download" in HTMLAnchorElement.prototype;
  },
};
