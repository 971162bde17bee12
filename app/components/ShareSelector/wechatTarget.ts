import type { ShareAction } from "./SHARE_ACTIONS";
import { shareSheetStyles } from "./shareSheetStyles";

/** A chat with a friend, or the adviser's moments. */
export type WechatTarget = "微信好友" | "朋友圈";

/** Returns the target of a share sheet's entry, recognised by its icon. Returns undefined for the other entries. */
export function wechatTarget({ icon }: ShareAction): WechatTarget | undefined {
  if (icon === shareSheetStyles.icNetwork) return "朋友圈";
  return icon === shareSheetStyles.icFriend ? "微信好友" : undefined;
}
