/** What waits for the adviser's consent to the privacy policy. */
export const InitUtilsModule = {
  /** Asks the browser to keep what the app stores also when the phone runs short of room; it may refuse. */
  initSDK(): void {
    void navigator.storage?.persist?.().catch(() => false);
  },
};
