import { notifyLayerChange } from "@/native/accidentalTaps";
import { changes } from "./changes";
import type { NavigationState, OpenScreen } from "./navigationState";
import type { NavigationStore } from "./NavigationStore";
import type { Navigator, ScreenToOpen } from "./Navigator";

type Change = (state: NavigationState) => NavigationState;

/** The handle that one screen receives. Once another root has started it does nothing any more. */
export function createNavigator(stage: NavigationStore, { id, root, stack }: OpenScreen): Navigator {
  const isRootReplaced = () => stage.getState().root !== root;
  const run = (command: keyof Navigator, change: Change) => {
    if (!isRootReplaced()) stage.change(command, change);
  };
  /** Nobody has looked at it yet. On the way back two quick taps leave two screens. */
  const newScreen = (screen: ScreenToOpen) => {
    notifyLayerChange();
    return stage.newScreen(screen);
  };
  return {
    push: (screen) => run("push", (state) => changes.push(state, stack, newScreen(screen))),
    pop: () => run("pop", (state) => changes.pop(state, stack)),
    popToRoot: () => run("popToRoot", (state) => changes.popToRoot(state, stack)),
    resetTo: (screen) => run("resetTo", (state) => changes.resetTo(state, stack, stage.newScreen(screen))),
    clearScreens: () => run("clearScreens", (state) => changes.clearScreens(state, stack)),

    showModal: (screen) => run("showModal", (state) => changes.showModal(state, newScreen(screen), stack)),
    dismissModal: () => run("dismissModal", (state) => changes.dismissModal(state, stack)),
    dismissAllModals: () => run("dismissAllModals", (state) => changes.dismissAllModals(state, stack)),

    showLightBox: (box) => run("showLightBox", (state) => changes.showLightBox(state, stage.newLightBox(box))),
    dismissLightBox: () => run("dismissLightBox", changes.dismissLightBox),

    switchToTab: (index) => run("switchToTab", (state) => changes.switchToTab(state, index)),

    openDrawer: ({ animated }) => run("openDrawer", (state) => changes.moveDrawer(state, true, animated)),
    closeDrawer: ({ animated }) => run("closeDrawer", (state) => changes.moveDrawer(state, false, animated)),
    setDrawerEnabled: (enabled) => {
      if (enabled) stage.drawerScreens.add(id);
      else stage.drawerScreens.delete(id);
    },

    setStyle: (style) => run("setStyle", (state) => changes.setStyle(state, id, style)),
    isInFront: () => stage.isInFront(id),
    isRootReplaced,
    onEvent: (listener) => stage.listen(id, listener),
  };
}
