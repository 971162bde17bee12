import type { ActivityHeader, VisitKind } from "./Visitor";

/** How something that the adviser shared reached a new visitor. Durations are in seconds. */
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
  /** "USER" when it is the adviser. */
  receiverRealm?: string;
  time?: string;
  type: VisitKind;
  duration?: number;
  /** The content, in the path of a known visitor. */
  realm?: string;
  title?: string;
}
