import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { ArticleList, type ArticleListParams } from "./ArticleList/ArticleList";
import { LinkViewer, type LinkViewerParams } from "./LinkViewer/LinkViewer";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.DISCOVERY_CONTENT_LIST]: ArticleListParams;
    [screenName.DISCOVERY_DISPLAY_LINK]: LinkViewerParams;
  }
}

const { baseH5 } = env.kro;

export const screens = defineScreens<"discovery">({
  [screenName.DISCOVERY_CONTENT_DETAIL]: comingSoon(),
  [screenName.DISCOVERY_CONTENT_LIST]: { component: ArticleList, example: {}, examples: { insurance: { isInsuranceEntry: true } } },
  [screenName.DISCOVERY_DISPLAY_LINK]: { component: LinkViewer, example: { uri: `${baseH5}/share/product?value=kp20001` } },
  [screenName.DISCOVERY_ACTIVITY_LIST]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_DETAIL]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_SEARCH]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: comingSoon(),
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: comingSoon(),
  [screenName.SHAREPOSTER]: comingSoon(),
});
