import type { ScreenName } from "@/common/screenName";
import type { LightBoxToOpen, NavigatorStyle } from "./Navigator";

/** Pushed screens slide in from the right, modals rise from the bottom, roots and light boxes fade in. */
export type Motion = "slide" | "rise" | "fade";

/**
 * "unvisited" is a tab that nobody has looked at yet; it is not drawn.
 * "replaced" is closed, but stays in sight until what took its place has arrived.
 */
export type Phase = "unvisited" | "entering" | "resting" | "leaving" | "replaced";

export interface OpenScreen {
  id: number;
  name: ScreenName;
  props: object;
  style: NavigatorStyle;
  /** The root and the stack that its navigator acts on. */
  root: number;
  stack: number;
  phase: Phase;
  motion: Motion;
}

export type OpenLightBox = OpenScreen & Pick<LightBoxToOpen, "backgroundColor" | "blur" | "tapBackgroundToDismiss">;

/** Screens above each other, the front one last, and the light box that lies over them. */
export interface Stack {
  id: number;
  screens: OpenScreen[];
  lightBox?: OpenLightBox;
  /**
   * The same for all stacks that have led to each other. 0 for the tabs and the modals that were opened from them, otherwise the id of
   * the task's first modal, which a notification or a link has opened.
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
  /** Counts the roots started. */
  root: number;
  tabs: Stack[];
  selectedTab: number;
  drawer?: Drawer;
  modals: Stack[];
  /** What was in sight when the root changed, until the new root has faded in. */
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

/** The one in front, or beneath what stays there. */
export const stackInUse = (state: NavigationState) =>
  frontStack({ ...state, modals: state.modals.filter((modal) => !staysInFront(modal)) });

/** Whether something covers the app until it closes itself. */
export const isLocked = (state: NavigationState) => state.modals.some(staysInFront);

/** The page in front. A light box or the drawer may lie over it. */
export const frontScreen = (state: NavigationState) => frontStack(state)?.screens.findLast(isOpen);

/** What takes touches and the back key: the light box, else the open drawer, else the page in front. */
export function screenInReach(state: NavigationState): { kind: "page" | "lightBox" | "drawer"; screen: OpenScreen } | undefined {
  const stack = frontStack(state);
  if (stack?.lightBox && isOpen(stack.lightBox)) return { kind: "lightBox", screen: stack.lightBox };
  if (state.drawer?.open && !isLocked(state)) return { kind: "drawer", screen: state.drawer.screen };
  const screen = frontScreen(state);
  return screen && { kind: "page", screen };
}

export const isAnythingMoving = (state: NavigationState) =>
  [...state.tabs, ...state.modals].some((stack) => stack.screens.some(isMoving) || isMoving(stack.lightBox));

export const isStillThere = (state: NavigationState, id: number) =>
  state.outgoing?.id === id || [...state.tabs, ...state.modals].some((stack) => stack.screens.some((screen) => screen.id === id));
