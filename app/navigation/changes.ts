import { isReadOnlyScreen } from "./isReadOnlyScreen";
import { findStack, frontScreen, frontStack, isOpen, openScreens, screenInReach, stackInUse, staysInFront } from "./navigationState";
import type { Drawer, NavigationState, OpenLightBox, OpenScreen, Stack } from "./navigationState";

/** Changes one stack. Screens only move in the front stack: behind it, they open and close without a transition. */
function changeStack(state: NavigationState, id: number, change: (stack: Stack, inSight: boolean) => Stack): NavigationState {
  const inSight = frontStack(state)?.id === id;
  const apply = (stack: Stack) => (stack.id === id ? change(stack, inSight) : stack);
  return { ...state, tabs: state.tabs.map(apply), modals: state.modals.map(apply) };
}

/** Stops a closing screen where it is, so that the next screen covers it. */
const markReplaced = <S extends OpenScreen>(screen: S): S => (screen.phase === "leaving" ? { ...screen, phase: "replaced" } : screen);

/** Closes all but the first `count` screens of the stack. */
function shorten(stack: Stack, count: number, inSight: boolean): Stack {
  const open = openScreens(stack);
  const front = open.at(-1);
  if (open.length <= count) return stack;
  const kept = open.slice(0, count);
  const screens = stack.screens.flatMap((screen): OpenScreen[] => {
    if (kept.includes(screen) || screen.phase === "leaving") return [screen];
    return screen === front && inSight ? [{ ...screen, phase: "leaving" }] : [];
  });
  return { ...stack, screens };
}

/** Closes a modal with all its screens: the front one slides down, the others are removed at once. */
function closeModal(modal: Stack): Stack {
  const front = openScreens(modal).at(-1);
  return { id: modal.id, task: modal.task, screens: front ? [{ ...front, phase: "leaving", motion: "rise" }] : [] };
}

function closeModals(state: NavigationState, closes: (modal: Stack, index: number) => boolean): NavigationState {
  const front = frontStack(state);
  const modals = state.modals.flatMap((modal, index) => {
    if (!closes(modal, index) || !modal.screens.some(isOpen)) return [modal];
    return modal === front ? [closeModal(modal)] : [];
  });
  return { ...state, modals };
}

const newStack = (screen: OpenScreen, root: number, place: Pick<OpenScreen, "phase" | "motion">, task = 0): Stack => ({
  id: screen.id,
  task,
  screens: [{ ...screen, ...place, root, stack: screen.id }],
});

/** Returns the stack's task, a number that all stacks share that were opened from each other. Also finds stacks that are closing. */
const taskOf = (state: NavigationState, stackId: number) => [...state.tabs, ...state.modals].find(({ id }) => id === stackId)?.task;

interface ModalPlace {
  task: number;
  /** The index of the modal above which the new one opens, or -1 if there is none. */
  above: number;
}

/** Adds a modal. It opens without a transition if another modal or the lock covers it. */
function addModal(state: NavigationState, screen: OpenScreen, { task, above }: ModalPlace): NavigationState {
  const cover = state.modals.findIndex((modal, index) => staysInFront(modal) || (index > above && modal.screens.some(isOpen)));
  const modalIn = (phase: OpenScreen["phase"]) => newStack(screen, state.root, { phase, motion: "rise" }, task);
  if (cover >= 0) return { ...state, modals: state.modals.toSpliced(cover, 0, modalIn("resting")) };
  const modals = state.modals.map((modal) => (modal.screens.some(isOpen) ? modal : { ...modal, screens: modal.screens.map(markReplaced) }));
  // The lock hides the app at once.
  return { ...state, modals: [...modals, modalIn(screen.style.staysInFront ? "resting" : "entering")] };
}

/** Closes the drawer when the front screen changes or a light box opens, because the drawer contains the options of the front screen. */
export function closeDrawerIfScreenChanged(before: NavigationState, after: NavigationState): NavigationState {
  const isSame = frontScreen(before)?.id === frontScreen(after)?.id && screenInReach(after)?.kind !== "lightBox";
  return isSame || !after.drawer?.open ? after : changes.moveDrawer(after, false, true);
}

/** The navigation commands. Each returns the next state. */
export const changes = {
  startRoot(state: NavigationState, screens: OpenScreen[], drawer?: Drawer): NavigationState {
    const root = state.root + 1;
    const front = frontScreen(state);
    // The first root shows at once. There is no other screen from which it could fade in.
    const phase = front ? "entering" : "resting";
    return {
      root,
      tabs: screens.map((screen, index) => newStack(screen, root, { phase: index === 0 ? phase : "unvisited", motion: "fade" })),
      selectedTab: 0,
      drawer: drawer && { ...drawer, screen: { ...drawer.screen, root } },
      modals: [],
      outgoing: front && { ...front, phase: "replaced" },
    };
  },

  /** If the stack has closed meanwhile, the screen opens in the front stack. */
  push(state: NavigationState, stackId: number, screen: OpenScreen): NavigationState {
    const target = findStack(state, stackId) ?? stackInUse(state);
    if (!target) return state;
    return changeStack(state, target.id, (stack, inSight) => {
      const pushed: OpenScreen = { ...screen, root: state.root, stack: stack.id, phase: inSight ? "entering" : "resting", motion: "slide" };
      return { ...stack, screens: [...stack.screens.map(markReplaced), pushed] };
    });
  },

  pop: (state: NavigationState, stackId: number) =>
    changeStack(state, stackId, (stack, inSight) => shorten(stack, Math.max(openScreens(stack).length - 1, 1), inSight)),

  popToRoot: (state: NavigationState, stackId: number) => changeStack(state, stackId, (stack, inSight) => shorten(stack, 1, inSight)),

  clearScreens: (state: NavigationState, stackId: number) => changeStack(state, stackId, (stack) => shorten(stack, 1, false)),

  resetTo: (state: NavigationState, stackId: number, screen: OpenScreen) =>
    changeStack(state, stackId, (stack, inSight) => {
      const front = openScreens(stack).at(-1);
      const placed: OpenScreen = { ...screen, root: state.root, stack: stack.id, phase: inSight ? "entering" : "resting", motion: "fade" };
      return { ...stack, screens: front && inSight ? [{ ...front, phase: "replaced" }, placed] : [placed] };
    }),

  /** Shows a modal above the other modals of its opener's task, but below those of later tasks. */
  showModal(state: NavigationState, screen: OpenScreen, openerStack: number): NavigationState {
    const task = taskOf(state, openerStack) ?? stackInUse(state)?.task ?? 0;
    return addModal(state, screen, { task, above: state.modals.findLastIndex((modal) => modal.task === task) });
  },

  /** Shows a modal that starts a new task, above all others. */
  beginTask: (state: NavigationState, screen: OpenScreen) => addModal(state, screen, { task: screen.id, above: state.modals.length - 1 }),

  dismissModal: (state: NavigationState, stackId: number) => closeModals(state, (modal) => modal.id === stackId),

  /**
   * Closes the stack's modal and the other modals of its task. A modal below with several screens that aren't all read-only may
   * contain a form: it stays open with everything below it.
   */
  dismissAllModals(state: NavigationState, stackId: number): NavigationState {
    const task = taskOf(state, stackId);
    const own = state.modals.findIndex(({ id }) => id === stackId);
    const mayHoldForm = (screens: OpenScreen[]) => screens.length > 1 && !screens.every(isReadOnlyScreen);
    const kept = state.modals.findLastIndex((modal, index) => index < own && mayHoldForm(openScreens(modal)));
    return closeModals(state, (modal, index) => index > kept && modal.task === task && !staysInFront(modal));
  },

  showLightBox(state: NavigationState, box: OpenLightBox): NavigationState {
    const under = stackInUse(state);
    if (!under) return state;
    return changeStack(state, under.id, (stack, inSight) => {
      const lightBox: OpenLightBox = { ...box, root: state.root, stack: stack.id, phase: inSight ? "entering" : "resting", motion: "fade" };
      return { ...stack, lightBox };
    });
  },

  dismissLightBox(state: NavigationState): NavigationState {
    const under = [...state.tabs, ...state.modals].findLast((stack) => stack.lightBox && isOpen(stack.lightBox));
    if (!under) return state;
    return changeStack(state, under.id, (stack) => ({ ...stack, lightBox: stack.lightBox && { ...stack.lightBox, phase: "leaving" } }));
  },

  switchToTab(state: NavigationState, index: number): NavigationState {
    const target = state.tabs[index];
    if (!target) return state;
    const visit = (screen: OpenScreen): OpenScreen => (screen.phase === "unvisited" ? { ...screen, phase: "resting" } : screen);
    const tabs = state.tabs.map((stack) => (stack === target ? { ...stack, screens: stack.screens.map(visit) } : stack));
    return { ...state, tabs, selectedTab: index };
  },

  moveDrawer: (state: NavigationState, open: boolean, animated: boolean): NavigationState =>
    state.drawer ? { ...state, drawer: { ...state.drawer, open, animated } } : state,

  setStyle(state: NavigationState, id: number, style: OpenScreen["style"]): NavigationState {
    const apply = (screen: OpenScreen) => (screen.id === id ? { ...screen, style: { ...screen.style, ...style } } : screen);
    const restyle = (stack: Stack) => ({ ...stack, screens: stack.screens.map(apply) });
    return { ...state, tabs: state.tabs.map(restyle), modals: state.modals.map(restyle) };
  },

  /** Ends the transition of a screen, which is then either open or removed. Also removes the screens that it has replaced. */
  settle(state: NavigationState, id: number): NavigationState {
    const settled = <S extends OpenScreen>(screen: S): S[] => {
      if (screen.phase === "replaced") return [];
      if (screen.id !== id) return [screen];
      return screen.phase === "leaving" ? [] : [{ ...screen, phase: "resting" }];
    };
    const settledStack = ({ lightBox, ...stack }: Stack): Stack => ({
      ...stack,
      screens: stack.screens.flatMap(settled),
      ...(lightBox && { lightBox: settled(lightBox)[0] }),
    });
    const modals = state.modals.map(settledStack).filter((modal) => modal.screens.length > 0);
    return { ...state, tabs: state.tabs.map(settledStack), modals, outgoing: undefined };
  },
};
