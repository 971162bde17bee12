import { display } from "@/native/display";

export const NAV_HEIGHT = 50;
export const STATUS_HEIGHT = display.statusBarHeight;

const { height } = display;

/** The heights of the parts of a plain screen. They differ from those in `compact`. */
export const layout = {
  screen: {
    header: { height: 0 },
    body: { height: height - NAV_HEIGHT },
    footer: { height: 50 },
    container: { height: height - STATUS_HEIGHT - NAV_HEIGHT },
    bar: { height: STATUS_HEIGHT },
    navigation: { height: NAV_HEIGHT },
  },
} as const;
