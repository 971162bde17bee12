import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"search">({
  [screenName.SEARCH]: comingSoon(),
  [screenName.SEARCH_LIST]: comingSoon(),
});
