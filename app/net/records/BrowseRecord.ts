import type { DateValue } from "./DateValue";
import type { VisitKind } from "./Visitor";

/** One visit or share of a customer, a clue or a visitor. */
export interface BrowseRecord {
  type?: VisitKind;
  /** A `Realm`, or one that only a newer platform knows. */
  realm?: string;
  title?: string;
  description?: string;
  accessTime?: DateValue;
  /** In seconds. */
  duration?: number;
  accessCount?: number;
  /** Of a share: how many came through it. */
  accessUserCount?: number;
  /** The date heading, on the first record of a day. */
  timeline?: string;
  /** The last record of a day. */
  last?: boolean;
}
