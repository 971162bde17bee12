import { useEffect, type RefObject } from "react";
import { changes } from "./changes";
import { frontScreen, screenInReach } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { isOverlaid } from "./overlays";

/** The width of the strip at the left edge in which a swipe opens the drawer. */
const EDGE_PX = 32;
/**
 * From this speed on, the direction of the swipe decides whether the drawer opens or closes. At a lower speed, the drawer's
 * position decides.
 */
const FLICK_PX_PER_MS = 0.3;

interface Swipe {
  startX: number;
  startY: number;
  startTime: number;
  startedOpen: boolean;
  following: boolean;
}

/** Moves the drawer with the finger. A swipe from the left edge opens it if the front screen allows that. */
export function useDrawerSwipe(drawer: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const element = drawer.current;
    const frame = element?.parentElement;
    if (!element || !frame) return undefined;
    const begin = (event: TouchEvent) => {
      const swipe = beginSwipe(event, frame);
      if (swipe) trackSwipe(swipe, element, frame);
    };
    // On iPhones, `trackSwipe` can prevent the drawer's list from scrolling only if there was a listener before the touch.
    const ignoreMove = () => {};
    element.addEventListener("touchmove", ignoreMove, { passive: false });
    frame.addEventListener("touchstart", begin, { passive: true });
    return () => {
      element.removeEventListener("touchmove", ignoreMove);
      frame.removeEventListener("touchstart", begin);
    };
  }, [drawer]);
}

function beginSwipe({ touches, timeStamp }: TouchEvent, frame: HTMLElement): Swipe | undefined {
  const [touch] = touches;
  if (!touch || touches.length > 1 || isOverlaid()) return undefined;
  const state = navigationStore.getState();
  const front = frontScreen(state);
  const inReach = screenInReach(state);
  const startedOpen = inReach?.kind === "drawer";
  const atEdge = touch.clientX - frame.getBoundingClientRect().left < EDGE_PX;
  const mayOpen = atEdge && inReach?.kind === "page" && front && navigationStore.drawerScreens.has(front.id);
  if (!startedOpen && !mayOpen) return undefined;
  return { startX: touch.clientX, startY: touch.clientY, startTime: timeStamp, startedOpen, following: false };
}

function trackSwipe(swipe: Swipe, drawer: HTMLElement, frame: HTMLElement): void {
  const [backdrop, panel] = [...drawer.children] as HTMLElement[];
  const width = panel?.offsetWidth ?? 1;
  let shown = swipe.startedOpen ? 1 : 0;

  const move = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (!touch || !backdrop || !panel) return;
    const [dx, dy] = [touch.clientX - swipe.startX, touch.clientY - swipe.startY];
    // The first movement decides whether this is a swipe or the start of scrolling.
    if (!swipe.following && Math.abs(dx) <= Math.abs(dy)) return stop();
    swipe.following = true;
    event.preventDefault();
    shown = Math.min(1, Math.max(0, (swipe.startedOpen ? 1 : 0) + dx / width));
    drawer.dataset.dragged = "";
    panel.style.transform = `translateX(${(shown - 1) * 100}%)`;
    backdrop.style.opacity = String(shown);
  };

  const end = (event: TouchEvent) => {
    stop();
    if (!swipe.following || !backdrop || !panel) return;
    const dx = (event.changedTouches[0]?.clientX ?? swipe.startX) - swipe.startX;
    const speed = dx / Math.max(1, event.timeStamp - swipe.startTime);
    const open = Math.abs(speed) > FLICK_PX_PER_MS ? speed > 0 : shown > 0.5;
    delete drawer.dataset.dragged;
    panel.style.transform = "";
    backdrop.style.opacity = "";
    navigationStore.change(open ? "openDrawer" : "closeDrawer", (state) => changes.moveDrawer(state, open, true));
  };

  const stop = () => {
    frame.removeEventListener("touchmove", move);
    frame.removeEventListener("touchend", end);
    frame.removeEventListener("touchcancel", end);
  };

  frame.addEventListener("touchmove", move, { passive: false });
  frame.addEventListener("touchend", end);
  frame.addEventListener("touchcancel", end);
}
