import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"team">({
  [screenName.TEAM]: comingSoon(),
  [screenName.TEAM_NEW]: comingSoon(),
  [screenName.TEAM_MEMBERINFO]: comingSoon(),
  [screenName.TEAM_DETAIL]: comingSoon(),
  [screenName.TEAM_SALES]: comingSoon(),
  [screenName.TEAM_SEARCH]: comingSoon(),
  [screenName.TEAM_SWITCH]: comingSoon(),
  [screenName.CONSULT_FEE]: comingSoon(),
  [screenName.CONSULT_MONTH]: comingSoon(),
  [screenName.CONSULT_COMMISSION]: comingSoon(),
  [screenName.CONSULT_REWARD]: comingSoon(),
  [screenName.PERFORMANCE_DETAIL]: comingSoon(),
  [screenName.PERFORMANCE_LIST]: comingSoon(),
  [screenName.PERFORMANCE_HISTORY]: comingSoon(),
});
