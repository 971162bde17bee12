/** Services that start only after the adviser has accepted the privacy policy. */
export const InitUtilsModule = {
  /** Asks the browser not to delete the app's data when the phone runs out of space. The browser may refuse. */
  initSDK(): void {
    void navigator.storage?.persist?.().catch(() => false);
  },
};
