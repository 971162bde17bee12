import type { FeedHost } from "../FeedHost";
import type { SharedItem } from "./FeedShare";

/** Whoever shows the moments, and whom it tells of each share. */
export interface SharingHost extends FeedHost {
  track(item: SharedItem): void;
  /** Returns whether the adviser has gone on to another screen. Then nothing may open over that one, and nothing is shared. */
  hasLeft(): boolean;
}
