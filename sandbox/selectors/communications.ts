import type { State } from "../seed";
import type { Communication } from "../seed/communications";
import { conversionOf } from "./conversions";

/** Returns the adviser's notes on talks. A note on a visitor belongs to the customer whom the visitor has become. */
export const talksOf = (state: State, adviserId: number): Communication[] =>
  state.communications
    .filter((talk) => talk.adviserId === adviserId)
    .map((talk) => ({ ...talk, customerId: talk.customerId ?? conversionOf(state, adviserId, talk.visitorId!)?.customerId }));
