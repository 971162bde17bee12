import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "./ComingSoon";
import { LeftDrawer } from "./LeftDrawer/LeftDrawer";

export const viewerScreens = defineScreens({
  [screenName.DRAWER_LEFT]: { component: LeftDrawer, example: {} },
  [screenName.H5SCREEN]: comingSoon(),
  [screenName.PLAINVIDEO]: comingSoon(),
  [screenName.COMPONENTS_PDF]: comingSoon(),
  [screenName.GALLERY]: comingSoon(),
});
