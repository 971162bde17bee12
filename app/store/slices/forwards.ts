import type { FeedItem } from "@/net/records/FeedItem";

/** The name and time shown for a forwarded moments entry. */
export type Forward = Required<Pick<FeedItem, "userName" | "timeShared">>;

/** The adviser's forwards by the entry's id. They are stored here because several screens show the same entry, each from its own reply. */
export type ForwardsState = Readonly<Record<FeedItem["id"], Forward>>;

export const FORWARDED = "FORWARDED";

export const addForward = (id: FeedItem["id"], forward: Forward) => ({ type: FORWARDED, id, forward }) as const;

export function forwards(state: ForwardsState = {}, action: ReturnType<typeof addForward>): ForwardsState {
  return action.type === FORWARDED ? { ...state, [action.id]: action.forward } : state;
}
