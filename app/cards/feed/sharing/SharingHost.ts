import type { FeedHost } from "../FeedHost";
import type { SharedItem } from "./FeedShare";

export interface SharingHost extends FeedHost {
  track(item: SharedItem): void;
  /** Returns whether the adviser has opened another screen. If so, nothing is shared, and nothing may open over that screen. */
  hasLeft(): boolean;
}
