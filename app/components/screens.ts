import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const kitScreens = defineScreens({
  [screenName.EDITOR]: comingSoon(),
  [screenName.EXAMPLE]: comingSoon(),
  [screenName.EXAMPLE_FLATLIST]: comingSoon(),
  [screenName.EXAMPLE_VIDEO]: comingSoon(),
});
