import type { Id } from "./Id";

/** Names one thing among all kinds of content and products; the realms are the keys of `TrackType`. */
export interface EntityRef {
  realm: string;
  entityId?: Id;
}
