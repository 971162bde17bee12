import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"college">({
  [screenName.COLLEGE_VIDEO_DETAIL]: comingSoon(),
  [screenName.COLLEGE_PLAIN_DETAIL]: comingSoon(),
  [screenName.COLLEGE_HISTORY]: comingSoon(),
  [screenName.COLLEGE_VIDEO_DETAIL_TOPICLIST]: comingSoon(),
  [screenName.COLLEGE_VIDEO_DETAIL_DOWNLIST]: comingSoon(),
  [screenName.COLLEGE_TOPIC_DETAIL]: comingSoon(),
  [screenName.COLLEGE_OFFLINE]: comingSoon(),
  [screenName.COLLEGE_OFFLINE_DOWNLOAD]: comingSoon(),
  [screenName.COLLEGE_OFFLINE_CHAPTER]: comingSoon(),
  [screenName.COLLEGE_OFFLINE_SELECT]: comingSoon(),
});
