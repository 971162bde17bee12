import { display } from "@/native/display";

export const device = {
  android: true,
  ios: false,
  iphoneX: false,
  /** The size of the window when the app started. */
  window: { width: display.width, height: display.height },
};
