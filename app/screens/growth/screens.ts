import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"growth">({
  [screenName.LEADS_MARKETING_CLUE_ATLAS]: comingSoon(),
  [screenName.INVITATIONS]: comingSoon(),
  [screenName.INVITATIONS_CARD]: comingSoon(),
  [screenName.INVITATIONS_LIST]: comingSoon(),
  [screenName.INVITATIONS_DETAIL]: comingSoon(),
  [screenName.TALENTLIST]: comingSoon(),
  [screenName.TALENTDETAIL]: comingSoon(),
  [screenName.TALENTSHARE]: comingSoon(),
});
