import { notifyLayerChange } from "@/native/accidentalTaps";
import { changes } from "./changes";
import type { NavigationState, OpenScreen } from "./navigationState";
import type { NavigationStore } from "./NavigationStore";
import type { Navigator, ScreenToOpen } from "./Navigator";

type Change = (state: NavigationState) => NavigationState;

export function createNavigator(store: NavigationStore, { id, root, stack }: OpenScreen): Navigator {
  const isRootReplaced = () => store.getState().root !== root;
  const run = (command: keyof Navigator, change: Change) => {
    if (!isRootReplaced()) store.change(command, change);
  };
  /**
   * Creates a screen that covers the front one, and reports the change, so that the second of two quick taps doesn't press
   * anything in the new screen. Closing a screen isn't reported, so two quick taps on the back arrow close two screens.
   */
  const newScreen = (screen: ScreenToOpen) => {
    notifyLayerChange();
    return store.newScreen(screen);
  };
  return {
    push: (screen) => run("push", (state) => changes.push(state, stack, newScreen(screen))),
    pop: () => run("pop", (state) => changes.pop(state, stack)),
    popToRoot: () => run("popToRoot", (state) => changes.popToRoot(state, stack)),
    resetTo: (screen) => run("resetTo", (state) => changes.resetTo(state, stack, store.newScreen(screen))),
    clearScreens: () => run("clearScreens", (state) => changes.clearScreens(state, stack)),

    showModal: (screen) => run("showModal", (state) => changes.showModal(state, newScreen(screen), stack)),
    dismissModal: () => run("dismissModal", (state) => changes.dismissModal(state, stack)),
    dismissAllModals: () => run("dismissAllModals", (state) => changes.dismissAllModals(state, stack)),

    showLightBox: (box) => run("showLightBox", (state) => changes.showLightBox(state, store.newLightBox(box))),
    dismissLightBox: () => run("dismissLightBox", changes.dismissLightBox),

    switchToTab: (index) => run("switchToTab", (state) => changes.switchToTab(state, index)),

    openDrawer: ({ animated }) => run("openDrawer", (state) => changes.moveDrawer(state, true, animated)),
    closeDrawer: ({ animated }) => run("closeDrawer", (state) => changes.moveDrawer(state, false, animated)),
    setDrawerEnabled: (enabled) => {
      if (enabled) store.drawerScreens.add(id);
      else store.drawerScreens.delete(id);
    },

    setStyle: (style) => run("setStyle", (state) => changes.setStyle(state, id, style)),
    isInFront: () => store.isInFront(id),
    isRootReplaced,
    onEvent: (listener) => store.listen(id, listener),
  };
}
