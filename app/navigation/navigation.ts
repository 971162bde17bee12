import type { Store } from "@reduxjs/toolkit";
import type { ScreenName } from "@/common/screenName";
import { cancelTopLayers } from "@/native/dialogs/topLayers";
import type { VisibilityObserver } from "./Appearances";
import { changes } from "./changes";
import { isLaunched, onLaunched } from "./launch";
import { frontScreen, isModalOpen, isOpen, isTabInFront, screenInReach, stackInUse } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import type { LightBoxToOpen, ScreenToOpen } from "./Navigator";
import { registry, type RegisteredScreen, type ScreenCode, type ScreenComponent } from "./registry";

export interface DrawerToOpen extends ScreenToOpen {
  /** A CSS length; a percentage is of the app's frame. */
  width: string;
  /** The colour laid over the screen behind it. */
  overlayColor: string;
}

export interface TabsToStart {
  /** Each tab has a stack of its own, which begins with this screen. A tab is built when it is first selected. */
  tabs: ScreenToOpen[];
  drawer?: DrawerToOpen;
}

/** Navigation for those who have no screen: the application object, push messages, start-up. */
export const navigation = {
  /** Every instance of the screen is drawn inside the provider with the store. */
  register(name: ScreenName, component: ScreenComponent, store: Store, provider: RegisteredScreen["provider"]): void {
    registry.set(name, { code: { component }, store, provider });
  },

  /** The same for a screen whose code comes when it is first opened. */
  registerOnDemand(name: ScreenName, code: ScreenCode, store: Store, provider: RegisteredScreen["provider"]): void {
    registry.set(name, { code, store, provider });
  },

  /** Starts a root of one screen. Like every root it replaces all screens and modals. */
  startSingleScreen(screen: ScreenToOpen): void {
    navigationStore.change("startSingleScreen", (state) => changes.startRoot(state, [navigationStore.newScreen(screen)]));
  },

  startTabs({ tabs, drawer }: TabsToStart): void {
    const closedDrawer = drawer && {
      screen: navigationStore.newScreen(drawer),
      width: drawer.width,
      overlayColor: drawer.overlayColor,
      open: false,
      animated: true,
    };
    navigationStore.change("startTabs", (state) =>
      changes.startRoot(
        state,
        tabs.map((tab) => navigationStore.newScreen(tab)),
        closedDrawer,
      ),
    );
  },

  /**
   * Closes what lies above the screens, and puts them all out of reach. The last one stays in sight for a
   * moment, then a loading view until the next root starts.
   */
  closeAll(): void {
    cancelTopLayers();
    navigationStore.change("closeAll", (state) => changes.startRoot(state, []));
  },

  /** Selects one of the main screen's tabs; what lies above it stays there. */
  switchToTab(index: number): void {
    navigationStore.change("switchToTab", (state) => changes.switchToTab(state, index));
  },

  /** Opens a screen that no other has led to, for example from a notification. Leaving it never closes the screens beneath. */
  showModal(screen: ScreenToOpen): void {
    navigationStore.change("showModal", (state) => changes.beginTask(state, navigationStore.newScreen(screen)));
  },

  /** Closes the modal in front, or beneath the lock. */
  dismissModal(): void {
    navigationStore.change("dismissModal", (state) => changes.dismissModal(state, stackInUse(state)?.id ?? 0));
  },

  showLightBox(box: LightBoxToOpen): void {
    navigationStore.change("showLightBox", (state) => changes.showLightBox(state, navigationStore.newLightBox(box)));
  },

  dismissLightBox(): void {
    navigationStore.change("dismissLightBox", changes.dismissLightBox);
  },

  /** The page in front, if any; a light box or the drawer may lie over it. */
  frontScreen: () => frontScreen(navigationStore.getState()),

  /** The page in front, or beneath the lock. */
  screenInUse: () => stackInUse(navigationStore.getState())?.screens.findLast(isOpen),

  isTabInFront: () => isTabInFront(navigationStore.getState()),
  isModalOpen: () => isModalOpen(navigationStore.getState()),
  isLightBoxOpen: () => screenInReach(navigationStore.getState())?.kind === "lightBox",

  /** Whether the app's interface stands, so that a root started now is seen. */
  isLaunched,

  /** Runs whenever the interface comes up from then on; answers how to stop. */
  onLaunched,

  /** Reports every page that comes into view and leaves it; answers how to stop. */
  onVisibility(observer: VisibilityObserver): () => void {
    navigationStore.appearances.observers.add(observer);
    return () => navigationStore.appearances.observers.delete(observer);
  },

  /** Runs once no screen moves any more, and never before the caller has finished; answers how to call it off. */
  afterTransition: (run: () => void): (() => void) => navigationStore.afterTransition(run),
};
