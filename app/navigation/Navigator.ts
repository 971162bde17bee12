import type { ScreenName } from "@/common/screenName";

/** A screen to open, with the properties it receives as they are. */
export interface ScreenToOpen {
  screen: ScreenName;
  props?: object;
  style?: NavigatorStyle;
}

export interface LightBoxToOpen extends ScreenToOpen {
  /** The colour laid over what lies beneath. */
  backgroundColor: string;
  blur?: boolean;
  /** A tap on the background closes the box. */
  tapBackgroundToDismiss: boolean;
}

/** A screen's component may carry one as its static `navigatorStyle`; what the opener says goes over it. */
export interface NavigatorStyle {
  /** The colour around the screen where the phone has a notch, and of the browser's own bar. */
  statusBarColor?: string;
  /** "light" is light text on a dark bar. */
  statusBarTextColorScheme?: "light" | "dark";
  /** The page shows through where the screen draws nothing. */
  transparent?: boolean;
  /** What opens later lies beneath this modal until it closes itself. */
  staysInFront?: boolean;
}

/**
 * didAppear, willDisappear, didDisappear: the screen comes into view and leaves it, whether it opens,
 * closes, is covered, uncovered or switched to. A light box or the drawer does not take it out of view.
 * backPress: the phone's back key, handed to the screen in front. A screen without a listener closes
 * by itself; one that listens to anything also answers this.
 */
export type NavigatorEvent = { id: "didAppear" | "willDisappear" | "didDisappear" | "backPress" };

/**
 * One screen's handle on navigation. It acts on the stack that the screen lies in, also after the
 * screen itself has closed: `push` right after `pop` replaces the screen. When a new root has started,
 * the handles of the old one's screens do nothing any more.
 */
export interface Navigator {
  push(screen: ScreenToOpen): void;
  /** Closes the front screen of this stack; the stack's first screen stays. */
  pop(): void;
  popToRoot(): void;
  /** Puts one screen in place of the whole stack. */
  resetTo(screen: ScreenToOpen): void;
  /** Closes all but the stack's first screen without a transition, so that what is pushed next lies right above it. */
  clearScreens(): void;

  showModal(screen: ScreenToOpen): void;
  /** Closes the modal that this screen lies in. */
  dismissModal(): void;
  /**
   * Closes the modal that this screen lies in, and those that led there. Modals beneath a notification's stay open, and so does one with
   * several screens, unless all of them are read-only.
   */
  dismissAllModals(): void;

  showLightBox(box: LightBoxToOpen): void;
  dismissLightBox(): void;

  switchToTab(index: number): void;

  openDrawer(options: { animated: boolean }): void;
  closeDrawer(options: { animated: boolean }): void;
  /** Whether a swipe from the left edge opens the drawer while this screen is in front. */
  setDrawerEnabled(enabled: boolean): void;

  /** Lays these settings over the screen's own style. */
  setStyle(style: NavigatorStyle): void;

  /** Whether this screen is the one the adviser works with, also while its light box or the drawer lies over it. */
  isInFront(): boolean;
  /** Whether another root has taken the place of the screen's own, as when the adviser signs out. */
  isRootReplaced(): boolean;
  /** Hands the screen's events to the listener; answers how to stop. */
  onEvent(listener: (event: NavigatorEvent) => void): () => void;
}
