import type { ShareAction } from "./ShareAction";
import { shareSheetStyles } from "./shareSheetStyles";

/** Where something goes within WeChat: into a chat, or among the adviser's moments. */
export type WechatTarget = "微信好友" | "朋友圈";

/** The one that an entry of the share sheet stands for, by its picture; nothing for the other entries. */
export function wechatTarget({ icon }: ShareAction): WechatTarget | undefined {
  if (icon === shareSheetStyles.icNetwork) return "朋友圈";
  return icon === shareSheetStyles.icFriend ? "微信好友" : undefined;
}
