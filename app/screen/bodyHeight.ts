import { compact } from "@/common/compact";
import { layout, NAV_HEIGHT, STATUS_HEIGHT } from "@/common/layout";
import { display } from "@/native/display";

interface Frame {
  statusBarHeight?: number;
  showHeader: boolean;
  showTab: boolean;
  showFooter: boolean;
  /** What the screen itself says stands above its body, the status bar included. */
  above?: number;
}

/** What header, tab bar and footer take from the height of the app's frame. */
export function heightAroundBody({ statusBarHeight, showHeader, showTab, showFooter, above }: Frame): number {
  const footer = layout.screen.footer.height;
  const top = above ?? (statusBarHeight || STATUS_HEIGHT) + (showHeader ? NAV_HEIGHT : 0);
  return top + (showTab ? footer : 0) + (showFooter ? footer : 0) + compact.FOOTER_BAR;
}

/** Tells of a new height of the frame. The keyboard, which covers a part of it for a while, is none. Answers how to stop. */
export function onFrameHeight(changed: () => void): () => void {
  let known = display.height;
  const measure = () => {
    if (display.height === known) return;
    known = display.height;
    changed();
  };
  window.addEventListener("resize", measure);
  return () => window.removeEventListener("resize", measure);
}
