import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"headline">({
  [screenName.LEADS_HEADLINE_ADD_PRODUCT]: comingSoon(),
  [screenName.LEADS_HEADLINE]: comingSoon(),
  [screenName.LEADS_HEADLINE_REPLACE]: comingSoon(),
  [screenName.LEADS_HEADLINE_COMMENT]: comingSoon(),
  [screenName.LEADS_HEADLINE_COPY]: comingSoon(),
  [screenName.LEADS_POSTER]: comingSoon(),
  [screenName.LEADS_HEADLINE_SHARE_POSTER]: comingSoon(),
  [screenName.LEADS_POSTER_INSURANCE_LIST]: comingSoon(),
  [screenName.LEADS_POSTER_PRODUCE]: comingSoon(),
  [screenName.LEADS_HEADLINE_ARTICLE_DETAIL]: comingSoon(),
  [screenName.LEADS_ADD_ALL_PRODUCT]: comingSoon(),
});
