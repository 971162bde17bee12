import { display } from "./display";

/** The size of the app's frame. It doesn't include the phone's own bars, so all heights are the same. */
export const LayoutModule = {
  getWidth: async (): Promise<number> => display.width,
  getHeight: async (): Promise<number> => display.height,
  getContentHeight: async (): Promise<number> => display.height,
  getUsableHeight: async (): Promise<number> => display.height,
  getHeightWithoutStatusbar: async (): Promise<number> => display.height - display.statusBarHeight,
};
