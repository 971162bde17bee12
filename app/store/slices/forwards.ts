import type { FeedItem } from "@/net/records/FeedItem";

/** Who forwarded an entry of the moments, and when. */
export type Forward = Required<Pick<FeedItem, "userName" | "timeShared">>;

/** What the adviser has forwarded, by the entries' ids: several screens show the same entry, each from a reply of its own. */
export type ForwardsState = Readonly<Record<FeedItem["id"], Forward>>;

export const FORWARDED = "FORWARDED";

export const noteForward = (id: FeedItem["id"], forward: Forward) => ({ type: FORWARDED, id, forward }) as const;

export function forwards(state: ForwardsState = {}, action: ReturnType<typeof noteForward>): ForwardsState {
  return action.type === FORWARDED ? { ...state, [action.id]: action.forward } : state;
}
