import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"card">({
  [screenName.LEADS_MARKETING]: comingSoon(),
  [screenName.LEADS_CARD]: comingSoon(),
  [screenName.LEADS_MARKETING_PAGE_CHANGE_CARD]: comingSoon(),
  [screenName.STUDIO_SHARE]: comingSoon(),
  [screenName.STUDIO_SHARE_EDIT]: comingSoon(),
});
