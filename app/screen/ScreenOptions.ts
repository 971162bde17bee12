import type { CSSProperties } from "react";
import type { User } from "@/common/User";

/** How a screen wants to be framed: its static `frame`, and what it tells `inital` of its parameters. */
export interface ScreenOptions {
  /** False for a body that does its own scrolling, as one with a list does; true lets the whole body scroll. */
  scrollEnabled?: boolean | null;
  title?: string | null;
  /** Draws the tab bar; the body ends above it. A screen that is opened as a tab needn't ask for it. */
  showTab?: boolean | null;
  /** The body ends where a footer begins that the screen draws itself. */
  showFooter?: boolean | null;
  /** False makes the body higher by the header's height. The header is drawn all the same: see `renderHeader`. */
  showHeader?: boolean | null;
  /** Lets the screen fill and open the left drawer. */
  drawerLeft?: boolean | null;
  showWatermark?: boolean | null;
  /** Draws the no-network tip in place of the body. */
  showNoNetworkTip?: boolean | null;
  /** The float button of the instant messages, where the enterprise has these. */
  showIMFloat?: boolean | null;
  /** Asks what to do when another phone signs in to the instant messages. */
  showIMOfflineAlert?: boolean | null;
  /** Looks for a new build of the app. */
  codePushEnabled?: boolean | null;
  /** False for screens before the sign-in and for web pages: links that the phone hands to the app are not for them. */
  opensPhoneLinks?: boolean | null;
  /** Goes over the style of the outermost element. */
  safeAreaStyle?: CSSProperties | null;
}

/** What the base keeps. A screen adds fields of its own and may change these. */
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
  /** Of the screen's toasts. */
  textStyle?: CSSProperties;
  /** Has the body's place until the adviser asks again, if that can help. */
  failure?: { msg?: string; retry?: () => unknown };
  /** What was typed is on its way to the platform. */
  isSaving?: boolean;
  /** The id of the last share that was begun. */
  parentId?: string;
}

/** The options with their defaults, as a screen's state begins. A missing one counts like one that is null. */
export function stateOf(options: ScreenOptions, statusBarHeight: number): ScreenState {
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
