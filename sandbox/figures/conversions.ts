import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Conversion } from "../seed/conversions";
import type { Customer } from "../seed/customers";
import type { Visitor } from "../seed/visitors";
import type { VisitorFigures } from "./visitors";

/** Which of the adviser's customers a visitor has become. Whoever is converted once more belongs to the last one. */
export const conversionOf = ({ conversions }: State, adviserId: number, visitorId: number): Conversion | undefined =>
  conversions.findLast((conversion) => conversion.adviserId === adviserId && conversion.visitorId === visitorId);

/** The visitors who have become this customer. */
export const visitorsBehind = (state: State, { id: customerId, adviserId }: Customer): Visitor[] =>
  state.visitors.filter((visitor) => conversionOf(state, adviserId, visitor.id)?.customerId === customerId);

const TWO_WEEKS = 14 * DAY;

/** Whoever hasn't looked for two weeks is no clue any more. Each visitor has one of the three. */
export function clueStandingOf(state: State, adviserId: number, { visitor, looks }: VisitorFigures): "converted" | "open" | "expired" {
  if (conversionOf(state, adviserId, visitor.id)) return "converted";
  return looks.at(-1)!.time < Date.now() - TWO_WEEKS ? "expired" : "open";
}
