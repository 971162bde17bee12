import type { DateValue } from "./DateValue";

/** An external adviser who brings business to the signed-in adviser. */
export interface CooperatingAdviser {
  id: number;
  name?: string;
  mobile?: string;
  pictureUrl?: string;
  /** In 万元. */
  totalSignAmount?: number | string;
  /** Only in the detail, like `cooperationDate`. */
  sourceStr?: string;
  cooperationDate?: DateValue;
}
