import type { Store } from "@reduxjs/toolkit";
import type { ScreenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { Navigator } from "./Navigator";

/** What every opened screen receives beside its own parameters. */
export interface ScreenProps {
  /** The screen's handle on navigation; absent only where a screen's component is drawn inside another screen. */
  navigator?: Navigator;
  /** The name it was opened under, which gives the default title; an opener may lend it another screen's name. */
  screenName?: ScreenName;
  /** How it was opened, and so how it closes; absent for tab roots and light boxes. */
  showType?: "push-pop" | "show-dismiss";
  title?: string;
  store?: Store;
  context?: MaybeSignedIn;
}
