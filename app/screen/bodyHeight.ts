import { compact } from "@/common/compact";
import { layout, NAV_HEIGHT, STATUS_HEIGHT } from "@/common/layout";
import type { Unsubscribe } from "@/native/createSignal";
import { display } from "@/native/display";

interface Frame {
  statusBarHeight?: number;
  showHeader: boolean;
  showTab: boolean;
  showFooter: boolean;
  /** The height above the body, including the status bar, if the screen doesn't have the usual header. */
  above?: number;
}

/** Returns the height of status bar, header, tab bar and footer together. */
export function heightAroundBody({ statusBarHeight, showHeader, showTab, showFooter, above }: Frame): number {
  const footer = layout.screen.footer.height;
  const top = above ?? (statusBarHeight || STATUS_HEIGHT) + (showHeader ? NAV_HEIGHT : 0);
  return top + (showTab ? footer : 0) + (showFooter ? footer : 0) + compact.FOOTER_BAR;
}

/** Calls the listener when the size of the app's frame changes, but not when the keyboard covers a part of it. */
export function onFrameResize(listener: () => void): Unsubscribe {
  let { width, height } = display;
  const measure = () => {
    if (display.width === width && display.height === height) return;
    ({ width, height } = display);
    listener();
  };
  window.addEventListener("resize", measure);
  return () => window.removeEventListener("resize", measure);
}
