import type { ActivityHeader, VisitKind } from "./Visitor";

/** The way in which a share of the adviser has reached a new visitor. Durations are in seconds. */
export interface RelayPath {
  avatar?: string;
  nickname?: string;
  totalDuration?: number;
  viewNumber?: number;
  header?: ActivityHeader;
  viewPaths?: RelayStep[];
}

export interface RelayStep {
  nickname?: string;
  avatar?: string;
  /** "USER" for the adviser. */
  receiverRealm?: string;
  time?: string;
  type: VisitKind;
  duration?: number;
  /** The kind of content. It may be missing in replies to `getNewAddPath`. */
  realm?: string;
  title?: string;
}
