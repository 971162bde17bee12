import type { CSSProperties } from "react";
import type { User } from "@/common/User";

/** The options of a screen. They are set in its static `screenOptions`, or passed to `inital` if they depend on the parameters. */
export interface ScreenOptions {
  /** True lets the body scroll as a whole. False is for a body that scrolls by itself, such as a list. */
  scrollEnabled?: boolean | null;
  title?: string | null;
  /** Draws the tab bar below the body. A screen that was opened as a tab always has it. */
  showTab?: boolean | null;
  /** Leaves space below the body for a footer, which the screen draws itself. */
  showFooter?: boolean | null;
  /** False adds the header's height to the body. The header is still drawn, unless `renderHeader` replaces it. */
  showHeader?: boolean | null;
  /** Lets the screen fill and open the left drawer. */
  drawerLeft?: boolean | null;
  showWatermark?: boolean | null;
  /** Draws the no-network tip in place of the body. */
  showNoNetworkTip?: boolean | null;
  /** Shows the floating button that opens the instant messages, if the enterprise has them. */
  showIMFloat?: boolean | null;
  /** Shows an alert when another phone signs in to the instant messages. */
  showIMOfflineAlert?: boolean | null;
  /** Looks for a new build of the app. */
  codePushEnabled?: boolean | null;
  /** Opens the links that the phone passes to the app. False for web pages, and for screens before the sign-in. */
  opensPhoneLinks?: boolean | null;
  /** Overrides the style of the outermost element. */
  safeAreaStyle?: CSSProperties | null;
}

/** The state that every screen has. Screens can change these fields and add others. */
export interface ScreenState {
  /** The signed-in adviser. */
  user?: User;
  scrollEnabled: boolean;
  showTab: boolean;
  showHeader: boolean;
  showFooter: boolean;
  drawerLeft: boolean;
  statusBarHeight: number;
  codePushEnabled: boolean;
  opensPhoneLinks: boolean;
  title?: string;
  showWatermark: boolean;
  showNoNetworkTip: boolean;
  showIMFloat?: boolean;
  showIMOfflineAlert: boolean;
  safeAreaStyle: CSSProperties;
  /** The style of the screen's toasts. */
  textStyle?: CSSProperties;
  /** An error that shows in place of the body, with a button if there is a `retry`. */
  failure?: { msg?: string; retry?: () => unknown };
  /** True while a save runs and after its success. The body is locked meanwhile. */
  isSaving?: boolean;
  /** The id of the share that was started last. */
  parentId?: string;
}

/** Returns the initial state for the options. Null counts as missing. */
export function initialScreenState(options: ScreenOptions, statusBarHeight: number): ScreenState {
  return {
    scrollEnabled: options.scrollEnabled ?? true,
    showTab: options.showTab ?? false,
    showHeader: options.showHeader ?? true,
    showFooter: options.showFooter ?? false,
    drawerLeft: options.drawerLeft ?? false,
    statusBarHeight,
    codePushEnabled: options.codePushEnabled ?? false,
    opensPhoneLinks: options.opensPhoneLinks ?? true,
    title: options.title ?? undefined,
    showWatermark: options.showWatermark ?? false,
    showNoNetworkTip: options.showNoNetworkTip ?? false,
    showIMFloat: options.showIMFloat ?? false,
    showIMOfflineAlert: options.showIMOfflineAlert ?? false,
    safeAreaStyle: options.safeAreaStyle ?? {},
  };
}
