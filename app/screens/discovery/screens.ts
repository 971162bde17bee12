import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"discovery">({
  [screenName.DISCOVERY_CONTENT_DETAIL]: comingSoon(),
  [screenName.DISCOVERY_CONTENT_LIST]: comingSoon(),
  [screenName.DISCOVERY_DISPLAY_LINK]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_LIST]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_DETAIL]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_SEARCH]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: comingSoon(),
  [screenName.SHAREPOSTER]: comingSoon(),
});
