import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { TodaysMoments } from "./TodaysMoments/TodaysMoments";

export const screens = defineScreens<"helper">({
  [screenName.LEADS_HELPER_FEEDLIST]: { component: TodaysMoments, example: {} },
  [screenName.LEADS_HELPER_WX]: comingSoon(),
  [screenName.LEADS_HELPER_WX_INSURANCE_LIST]: comingSoon(),
  [screenName.LEADS_HELPER_WX_LINK]: comingSoon(),
  [screenName.INSURANCE_HELPER]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT_EDIT]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT_TUTORIAL]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT_GUIDE]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY]: comingSoon(),
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL]: comingSoon(),
});
