import type { CSSProperties } from "react";
import { shareSheetStyles } from "./shareSheetStyles";

/** An entry of the share sheet. */
export interface ShareAction {
  name: string;
  type?: "title" | "vertical" | "checkbox" | "cancel";
  icon?: string;
  style?: CSSProperties;
}

export const SHARE_ACTIONS: ShareAction[] = [
  { name: "分享到:", type: "title" },
  { name: "微信好友", type: "vertical", icon: shareSheetStyles.icFriend },
  { name: "朋友圈", type: "vertical", icon: shareSheetStyles.icNetwork },
  { name: "取消", type: "cancel" },
];

const poster: ShareAction = { name: "生成海报", type: "vertical", icon: shareSheetStyles.icPoster };

/** The entries of a share sheet for content that can also be shared as a poster. */
export const POSTER_ACTIONS = SHARE_ACTIONS.toSpliced(-1, 0, poster);

/** The entries of a share sheet for content that can only be sent to friends. */
export const FRIEND_ACTIONS = SHARE_ACTIONS.filter(({ name }) => name !== "朋友圈");
