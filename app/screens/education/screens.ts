import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"education">({
  [screenName.LIVE_SHOW_LIST]: comingSoon(),
  [screenName.LIVE_SHOW_DETAIL]: comingSoon(),
  [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: comingSoon(),
  [screenName.EDUCATION_LIST]: comingSoon(),
  [screenName.EDUCATION_LIST_SHARE_POSTER]: comingSoon(),
  [screenName.EDUCATION_TOPIC_DETAIL]: comingSoon(),
  [screenName.EDUCATION_MEDIA_DETAIL]: comingSoon(),
  [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: comingSoon(),
  [screenName.EDUCATION_TOPIC_DETAIL_LIST]: comingSoon(),
  [screenName.SHORT_VIDEO_LIST]: comingSoon(),
  [screenName.SHORT_VIDEO_DETAIL]: comingSoon(),
});
