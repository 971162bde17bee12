import type { ScreenName } from "@/common/screenName";
import type { Unsubscribe } from "@/native/createSignal";

/** A screen to open, with its props. */
export interface ScreenToOpen {
  screen: ScreenName;
  props?: object;
  style?: NavigatorStyle;
}

export interface LightBoxToOpen extends ScreenToOpen {
  /** The colour that covers the screen below. */
  backgroundColor: string;
  blur?: boolean;
  /** A tap on the background closes the box. */
  tapBackgroundToDismiss: boolean;
}

/** The style of a screen. Its component sets the default in the static field `navigatorStyle`, and `ScreenToOpen.style` overrides it. */
export interface NavigatorStyle {
  /** The colour of the browser's bar, and of the strips beside a notch. */
  statusBarColor?: string;
  /** "light" is light text on a dark bar. */
  statusBarTextColorScheme?: "light" | "dark";
  /** The screen below is visible wherever this one draws nothing. */
  transparent?: boolean;
  /** Makes the modal a lock: it stays above all other screens until it closes itself. */
  staysInFront?: boolean;
}

/**
 * didAppear, willDisappear, didDisappear: the screen becomes visible or invisible. A light box or the drawer above the screen
 * causes no event.
 *
 * backPress: the back key was pressed while the screen was in front. A screen without listeners closes by itself. A screen
 * that listens to any event must handle this one, too.
 */
export type NavigatorEvent = { id: "didAppear" | "willDisappear" | "didDisappear" | "backPress" };

/**
 * Opens and closes screens for one screen. The methods change the screen's stack, even after the screen has closed, so `pop`
 * followed by `push` replaces the screen. They have no effect once another root has started, which replaces all screens.
 */
export interface Navigator {
  push(screen: ScreenToOpen): void;
  /** Closes the front screen of the stack, unless it is the stack's first one. */
  pop(): void;
  /** Closes all but the stack's first screen. */
  popToRoot(): void;
  /** Replaces all screens of the stack with this one. */
  resetTo(screen: ScreenToOpen): void;
  /** Like `popToRoot`, but without a transition, so that another screen can be pushed right after it. */
  clearScreens(): void;

  showModal(screen: ScreenToOpen): void;
  /** Closes the modal that contains this screen. */
  dismissModal(): void;
  /**
   * Closes the modal that contains this screen, then the modal that opened it, and so on. If one of them was opened by a
   * notification, it is the last to close. A modal below with several screens that aren't all read-only may contain a form: it
   * stays open with everything below it.
   */
  dismissAllModals(): void;

  showLightBox(box: LightBoxToOpen): void;
  dismissLightBox(): void;

  switchToTab(index: number): void;

  openDrawer(options: { animated: boolean }): void;
  closeDrawer(options: { animated: boolean }): void;
  /** Whether a swipe from the left edge opens the drawer while this screen is in front. */
  setDrawerEnabled(enabled: boolean): void;

  /** Overrides the given settings of the screen's style. */
  setStyle(style: NavigatorStyle): void;

  /** Whether the screen is in front, even if its light box or the drawer covers it. */
  isInFront(): boolean;
  /** Whether another root has started since the screen was opened, for example after a sign-out. */
  isRootReplaced(): boolean;
  /** Calls the listener with the events of this screen. */
  onEvent(listener: (event: NavigatorEvent) => void): Unsubscribe;
}
