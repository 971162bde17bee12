import { display } from "@/native/display";

export const NAV_HEIGHT = 50;
export const STATUS_HEIGHT = display.statusBarHeight;

/** The heights of a screen's parts, as they are drawn. Those in `compact` differ. */
export const layout = {
  screen: {
    header: { height: 0 },
    body: {
      get height(): number {
        return display.height - NAV_HEIGHT;
      },
    },
    container: {
      get height(): number {
        return display.height - STATUS_HEIGHT - NAV_HEIGHT;
      },
    },
    footer: { height: 50 },
    bar: { height: STATUS_HEIGHT },
    navigation: { height: NAV_HEIGHT },
  },
} as const;
