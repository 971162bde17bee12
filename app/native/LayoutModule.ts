import { display } from "./display";

/** The measures of the screen. The phone's own bars lie outside the app's frame, so its four heights are one. */
export const LayoutModule = {
  getWidth: async (): Promise<number> => display.width,
  getHeight: async (): Promise<number> => display.height,
  getContentHeight: async (): Promise<number> => display.height,
  getUsableHeight: async (): Promise<number> => display.height,
  getHeightWithoutStatusbar: async (): Promise<number> => display.height - display.statusBarHeight,
};
