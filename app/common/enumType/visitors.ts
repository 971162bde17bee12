import { byCode } from "./byCode";

/** The beginning of each step on a visitor's path. The time spent or the way of forwarding, from `ShareSource`, follows. */
export const TrackPathType = byCode({ VIEW: "访问了:", SHARE: "转发了:", SHARE_CHAT: "转发到: ", SHARE_MOMENTS: "转发到: " });

export const ShareSource = byCode({ SHARE: "微信", SHARE_CHAT: "微信好友", SHARE_MOMENTS: "微信朋友圈" });
