import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { LeftDrawer } from "@/screen/LeftDrawer/LeftDrawer";
import { Home } from "./Home/Home";
import { Splash } from "./Splash/Splash";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.HOME]: Partial<TabProps>;
    [screenName.SPLASH]: {};
  }
}

export const screens = defineScreens<"home">({
  [screenName.DISCOVERY_DISCOVERY]: comingSoon(),
  [screenName.SERVICE_SERVICE]: comingSoon(),
  [screenName.HOME]: { component: Home, example: {} },
  [screenName.APPLICATIONS]: comingSoon(),
  [screenName.SPLASH]: { component: Splash, example: {} },
  [screenName.MESSAGELIST]: comingSoon(),
  [screenName.APPOINTMENTSLIST]: comingSoon(),
  [screenName.DRAWER_LEFT]: { component: LeftDrawer, example: {} },
});
