import type { ScreenName } from "@/common/screenName";
import type { LightBoxToOpen, NavigatorStyle } from "./Navigator";

/** Pushed screens slide in from the right, modals rise from the bottom, roots and light boxes fade in. */
export type Motion = "slide" | "rise" | "fade";

/**
 * "unvisited": a tab that hasn't been selected yet. It isn't rendered.
 * "replaced": a closed screen that stays visible until the next screen has covered it.
 */
export type Phase = "unvisited" | "entering" | "resting" | "leaving" | "replaced";

export interface OpenScreen {
  id: number;
  name: ScreenName;
  props: object;
  style: NavigatorStyle;
  /** The root and the stack in which the screen's navigator opens and closes screens. */
  root: number;
  stack: number;
  phase: Phase;
  motion: Motion;
}

export type OpenLightBox = OpenScreen & Pick<LightBoxToOpen, "backgroundColor" | "blur" | "tapBackgroundToDismiss">;

/** Screens on top of each other, the front one last, and the light box that covers them. */
export interface Stack {
  id: number;
  screens: OpenScreen[];
  lightBox?: OpenLightBox;
  /**
   * The same number for all stacks that were opened from each other. It is 0 for the tabs and their modals. Any other task
   * begins with a modal that a notification or a link has opened, and has the id of that modal.
   */
  task: number;
}

export interface Drawer {
  screen: OpenScreen;
  width: string;
  overlayColor: string;
  open: boolean;
  animated: boolean;
}

export interface NavigationState {
  /** The number of roots started so far. A root is a set of tabs, or a single screen such as the sign-in form. */
  root: number;
  tabs: Stack[];
  selectedTab: number;
  drawer?: Drawer;
  modals: Stack[];
  /** The last screen of the previous root. It is shown until the new root has faded in. */
  outgoing?: OpenScreen;
}

export const nothingOpen: NavigationState = { root: 0, tabs: [], selectedTab: 0, modals: [] };

export const isOpen = (screen: OpenScreen) => screen.phase !== "leaving" && screen.phase !== "replaced";

const isMoving = (screen: OpenScreen | undefined) => screen?.phase === "entering" || screen?.phase === "leaving";

export const openScreens = (stack: Stack) => stack.screens.filter(isOpen);

export const findStack = (state: NavigationState, id: number) =>
  [...state.tabs, ...state.modals].find((stack) => stack.id === id && stack.screens.some(isOpen));

export const frontStack = (state: NavigationState) =>
  state.modals.findLast((stack) => stack.screens.some(isOpen)) ?? state.tabs[state.selectedTab];

/** Whether one of the main screen's tabs is in front, with no other screen above it. */
export function isTabInFront(state: NavigationState): boolean {
  const stack = frontStack(state);
  return stack !== undefined && state.tabs.includes(stack) && openScreens(stack).length === 1;
}

export const isModalOpen = (state: NavigationState) => state.modals.some((modal) => modal.screens.some(isOpen));

export const staysInFront = ({ screens }: Stack) => screens.some((screen) => isOpen(screen) && screen.style.staysInFront);

/** Returns the front stack, or the one below the lock. */
export const stackInUse = (state: NavigationState) =>
  frontStack({ ...state, modals: state.modals.filter((modal) => !staysInFront(modal)) });

export const isLocked = (state: NavigationState) => state.modals.some(staysInFront);

/** Returns the front page, even if a light box or the drawer covers it. */
export const frontScreen = (state: NavigationState) => frontStack(state)?.screens.findLast(isOpen);

/** Returns the screen that receives touches and the back key: the light box, else the open drawer, else the front page. */
export function screenInReach(state: NavigationState): { kind: "page" | "lightBox" | "drawer"; screen: OpenScreen } | undefined {
  const stack = frontStack(state);
  if (stack?.lightBox && isOpen(stack.lightBox)) return { kind: "lightBox", screen: stack.lightBox };
  if (state.drawer?.open && !isLocked(state)) return { kind: "drawer", screen: state.drawer.screen };
  const screen = frontScreen(state);
  return screen && { kind: "page", screen };
}

export const isAnythingMoving = (state: NavigationState) =>
  [...state.tabs, ...state.modals].some((stack) => stack.screens.some(isMoving) || isMoving(stack.lightBox));

export const isStillRendered = (state: NavigationState, id: number) =>
  state.outgoing?.id === id || [...state.tabs, ...state.modals].some((stack) => stack.screens.some((screen) => screen.id === id));
