import type { State } from "../seed";
import type { Communication } from "../seed/communications";
import { conversionOf } from "./conversions";

/** Returns the adviser's notes on talks. If a visitor has become a customer, the notes on the visitor belong to this customer. */
export const talksOf = (state: State, adviserId: number): Communication[] =>
  state.communications
    .filter((talk) => talk.adviserId === adviserId)
    .map((talk) => ({ ...talk, customerId: talk.customerId ?? conversionOf(state, adviserId, talk.visitorId!)?.customerId }));
