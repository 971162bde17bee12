import { dayOf } from "../dates";
import { refuse } from "../platform/Refusal";
import { DAY } from "../seed/calendar";

/**
 * Refuses a past day. `field` is the field's name in the form. A record that is being changed may keep the day of its `stored`
 * time.
 */
export function refusePastDay(field: string, time: number, stored?: number): void {
  const isKept = stored !== undefined && dayOf(time) === dayOf(stored);
  // Allows yesterday's date, because phones west of China may still have it.
  if (!isKept && dayOf(time) < dayOf(Date.now() - DAY)) refuse(`${field}不能早于今天`);
}
