import { SHARE_ACTIONS } from "./SHARE_ACTIONS";

/** The entries of a share sheet for what can only be sent to a friend. */
export const FRIEND_ACTIONS = SHARE_ACTIONS.filter(({ name }) => name !== "朋友圈");
