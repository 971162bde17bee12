import type { screenName, ScreenName } from "@/common/screenName";
import { homeScreens } from "@/home/screens";
import type { ScreenEntries } from "@/navigation/defineScreens";
import { baseScreens } from "@/screen/screens";
import { accountScreens } from "@/screens/account/screens";
import { cardScreens } from "@/screens/card/screens";
import { clueScreens } from "@/screens/clues/screens";
import { collegeScreens } from "@/screens/college/screens";
import { customerScreens } from "@/screens/customers/screens";
import { discoveryScreens } from "@/screens/discovery/screens";
import { educationScreens } from "@/screens/education/screens";
import { growthScreens } from "@/screens/growth/screens";
import { headlineScreens } from "@/screens/headline/screens";
import { helperScreens } from "@/screens/helper/screens";
import { imScreens } from "@/screens/im/screens";
import { productScreens } from "@/screens/products/screens";
import { searchScreens } from "@/screens/search/screens";
import { studioScreens } from "@/screens/studio/screens";
import { teamScreens } from "@/screens/team/screens";

/** These two only lend their titles to other screens. */
type TitleOnly = typeof screenName.STUDIO_APPOINT_MODIFIED | typeof screenName.USER_GESTURE_PASSWORD_VERIFY;

export type RegisteredScreen = Exclude<ScreenName, TitleOnly>;

/** Every screen of the app. A name without a component, or a component under a wrong name, does not compile. */
export const screenTable: ScreenEntries<RegisteredScreen> = {
  ...baseScreens,
  ...accountScreens,
  ...homeScreens,
  ...searchScreens,
  ...customerScreens,
  ...productScreens,
  ...headlineScreens,
  ...cardScreens,
  ...helperScreens,
  ...clueScreens,
  ...collegeScreens,
  ...discoveryScreens,
  ...studioScreens,
  ...teamScreens,
  ...imScreens,
  ...educationScreens,
  ...growthScreens,
};
