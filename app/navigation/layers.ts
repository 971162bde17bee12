import { isOpen, screenInReach } from "./navigationState";
import type { Drawer, NavigationState, OpenLightBox, OpenScreen, Stack } from "./navigationState";

type Content =
  | { kind: "page"; screen: OpenScreen; aside: boolean }
  | { kind: "lightBox"; screen: OpenLightBox }
  | { kind: "drawer"; screen: OpenScreen; drawer: Drawer };

interface Place {
  /** True if nothing of the layer is visible. */
  covered: boolean;
  /** True if the layer receives touches and keys and is accessible to screen readers. */
  inReach: boolean;
}

export type Layer = Content & Place;
export type LayerOf<Kind extends Layer["kind"]> = Extract<Layer, { kind: Kind }>;

/** Returns false for a screen that is being replaced: it may have been sliding out, and covers the others only partly. */
const coversAll = ({ phase, style }: OpenScreen) => phase === "resting" && !style.transparent;

/** A pushed screen shifts those below it to the left, unless it is transparent. */
const movesAside = (screen: OpenScreen) => screen.motion === "slide" && isOpen(screen) && !screen.style.transparent;

/** Returns true for the stack of the lock, even while it closes. */
const isLock = ({ screens }: Stack) => screens.some(({ style }) => style.staysInFront);

function stackContent({ screens, lightBox }: Stack): Content[] {
  const last = screens.findLastIndex(movesAside);
  const pages = screens.map((screen, index) => ({ kind: "page" as const, screen, aside: index < last }));
  return [
    ...pages.filter(({ screen }) => screen.phase !== "unvisited"),
    ...(lightBox ? [{ kind: "lightBox" as const, screen: lightBox }] : []),
  ];
}

/**
 * Returns everything to render, from the bottom to the top. The list is flat and open layers keep their order in it,
 * because an element that moves within the document loses its scroll position and reloads its iframes.
 */
export function layers(state: NavigationState): Layer[] {
  const contents: Content[] = [
    ...(state.outgoing ? [{ kind: "page" as const, screen: state.outgoing, aside: false }] : []),
    ...state.tabs.flatMap(stackContent),
    ...state.modals.filter((modal) => !isLock(modal)).flatMap(stackContent),
    ...(state.drawer ? [{ kind: "drawer" as const, screen: state.drawer.screen, drawer: state.drawer }] : []),
    ...state.modals.filter(isLock).flatMap(stackContent),
  ];
  const otherTabs = new Set(state.tabs.filter((_, index) => index !== state.selectedTab).map(({ id }) => id));
  const top = contents.findLastIndex(({ kind, screen }) => kind === "page" && coversAll(screen) && !otherTabs.has(screen.stack));
  const reached = screenInReach(state)?.screen.id;
  return contents.map((content, index) => ({
    ...content,
    covered: index < top || otherTabs.has(content.screen.stack),
    inReach: content.screen.id === reached,
  }));
}
