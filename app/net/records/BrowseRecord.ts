import type { DateValue } from "./DateValue";
import type { VisitKind } from "./Visitor";

/** One visit or share by a customer, a clue or a visitor. */
export interface BrowseRecord {
  type?: VisitKind;
  /** A value of `Realm`, or one that a newer platform has added. */
  realm?: string;
  title?: string;
  description?: string;
  accessTime?: DateValue;
  /** In seconds. */
  duration?: number;
  accessCount?: number;
  /** For a share: the number of people who have come through it. */
  accessUserCount?: number;
  /** The date heading, only on the first record of a day. */
  timeline?: string;
  /** True for the last record of a day. */
  last?: boolean;
}
