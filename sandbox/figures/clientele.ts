import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { bookOf } from "./customers";
import { monthOf } from "./periods";
import { signed } from "./signings";

/** How many customers these advisers serve, how many of them have signed, and how many of both this month has brought. */
export function clienteleOf(state: State, advisers: Adviser[]) {
  const month = monthOf(Date.now());
  const buyersIn = (wanted: { month?: string }) => new Set(signed(state, wanted).map(({ customerId }) => customerId));
  const [ever, now] = [buyersIn({}), buyersIn({ month })];
  const all = advisers.flatMap(({ id }) => bookOf(state, id));
  const added = all.filter(({ createTime }) => monthOf(createTime) === month);
  return {
    registered: all.length,
    signed: all.filter(({ id }) => ever.has(id)).length,
    newlyRegistered: added.length,
    signedThisMonth: all.filter(({ id }) => now.has(id)).length,
    newAndSigned: added.filter(({ id }) => now.has(id)).length,
  };
}
