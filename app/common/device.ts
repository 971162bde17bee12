import { display } from "@/native/display";

export const device = {
  android: true,
  ios: false,
  iphoneX: false,
  /** The current size of the app's frame. */
  get window(): { width: number; height: number } {
    return { width: display.width, height: display.height };
  },
};
