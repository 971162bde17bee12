import type { ShareAction } from "./ShareAction";
import { shareSheetStyles } from "./shareSheetStyles";

export const SHARE_ACTIONS: ShareAction[] = [
  { name: "分享到:", type: "title" },
  { name: "微信好友", type: "vertical", icon: shareSheetStyles.icFriend },
  { name: "朋友圈", type: "vertical", icon: shareSheetStyles.icNetwork },
  { name: "取消", type: "cancel" },
];
