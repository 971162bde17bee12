import { image } from "@/common/image";

/** The icons of the share sheet. `wechatTarget` recognises the chosen entry by its icon. */
export const shareSheetStyles = {
  icFriend: image.share.friend,
  icNetwork: image.share.network,
  icPoster: image.share.poster,
};
