import { display } from "@/native/display";

export const device = {
  android: true,
  ios: false,
  iphoneX: false,
  /** As large as it was when the app started. */
  window: { width: display.width, height: display.height },
};
