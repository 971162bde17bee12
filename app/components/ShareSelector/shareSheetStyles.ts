import { image } from "@/common/image";

/** The pictures of the share sheet's entries. By those of WeChat a screen recognises what was chosen. */
export const shareSheetStyles = {
  icFriend: image.share.friend,
  icNetwork: image.share.network,
  icPoster: image.share.poster,
};
