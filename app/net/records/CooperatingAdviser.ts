import type { DateValue } from "./DateValue";

/** An adviser from outside who brings this one business. */
export interface CooperatingAdviser {
  id: number;
  name?: string;
  mobile?: string;
  pictureUrl?: string;
  /** In 万元. */
  totalSignAmount?: number | string;
  /** The detail's, as the next. */
  sourceStr?: string;
  cooperationDate?: DateValue;
}
