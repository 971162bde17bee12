import type { FeedHost } from "../FeedHost";
import type { SharedItem } from "./FeedShare";

/** Whoever shows the moments, and whom it tells of each share. */
export interface SharingHost extends FeedHost {
  track(item: SharedItem): void;
}
