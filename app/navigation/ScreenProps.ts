import type { Store } from "@reduxjs/toolkit";
import type { ScreenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { Navigator } from "./Navigator";

/** The props that every screen receives in addition to its own parameters. */
export interface ScreenProps {
  /** Opens and closes screens. Missing only if the component is rendered inside another screen. */
  navigator?: Navigator;
  /**
   * The name under which the screen was opened. It determines the default title, so the opener may pass another screen's
   * name.
   */
  screenName?: ScreenName;
  /** The way in which the screen was opened, which determines how it closes. Missing for tabs and light boxes. */
  showType?: "push-pop" | "show-dismiss";
  title?: string;
  store?: Store;
  context?: MaybeSignedIn;
}
