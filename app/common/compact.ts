import { display } from "@/native/display";
import { buildConfig } from "./buildConfig";
import { THEME_LIGHT } from "./themeLight";

const { statusBarHeight, pixelRatio } = display;
const backgroundColor = THEME_LIGHT.color.common.content;

/**
 * The measures of the app's frame, bars, margins and lines. Those of the frame are getters, because they change when the phone is
 * turned or unfolded.
 */
export const compact = {
  FOOTER_BAR: 0,
  isIPhoneX: false,
  /** Shown on the share card of a forwarded article that has no picture. */
  SHARE_TRANSMIT_ICON: buildConfig.pictures.articleShare,
  absolute: { position: "absolute", top: 0, left: 0, right: 0, bottom: 0, backgroundColor },
  fullscreen: { flex: 1, backgroundColor, marginBottom: 0 },
  common: {
    get height(): number {
      return display.height;
    },
    /** The width of one device pixel. */
    border: 1 / pixelRatio,
    page: { statusBarHeight: 0, navigationBarHeight: 44, tabBarHeight: 50, footerBarHeight: 0, calculateStatusBarHeight: statusBarHeight },
  },
  screen: {
    get width(): number {
      return display.width;
    },
    get height(): number {
      return display.height - statusBarHeight;
    },
    footerBar: 0,
    space: { default: 12, large: 18 },
    margin: { left: 14, right: 14, top: 13.5, bottom: 13.5 },
    padding: { left: 14, right: 14, top: 14, bottom: 14 },
    user: { header: { top: 33 }, input: { paddingTop: 10, paddingBottom: 10 } },
    header: { top: 20, height: 44, marginRight: 10, paddingLeft: 8, paddingRight: 8 },
    statusbar: { top: statusBarHeight, height: statusBarHeight },
    navigation: { top: statusBarHeight, height: 44, width: 70 },
    tabbar: { hint: { marginTop: 6 } },
    scrollableTabbarHeight: 40,
    body: {
      top: 44 + statusBarHeight,
      get height(): number {
        return display.height - 44;
      },
    },
    footer: { height: 50 },
    form: { height: 60 },
    divider: { height: 12 },
  },
} as const;
