import { image } from "@/common/image";
import { display } from "@/native/display";

export const shareSheetStyles = {
  selectorContainerHeight: display.height,
  viewPortHeight: display.height,
  icFriend: image.share.friend,
  icNetwork: image.share.network,
  icPoster: image.share.poster,
};
