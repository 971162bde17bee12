import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const homeScreens = defineScreens({
  [screenName.DISCOVERY_DISCOVERY]: comingSoon(),
  [screenName.SERVICE_SERVICE]: comingSoon(),
  [screenName.HOME]: comingSoon(),
  [screenName.APPLICATIONS]: comingSoon(),
  [screenName.SPLASH]: comingSoon(),
  [screenName.MESSAGELIST]: comingSoon(),
  [screenName.APPOINTMENTSLIST]: comingSoon(),
});
