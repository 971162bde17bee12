import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"products">({
  [screenName.SERVICE_DETAIL]: comingSoon(),
  [screenName.SERVICE_APPOINT]: comingSoon(),
  [screenName.SERVICE_REPAYMENT]: comingSoon(),
  [screenName.SERVICE_RAISEACCOUNT]: comingSoon(),
  [screenName.SERVICE_MARKETINGCOPY]: comingSoon(),
  [screenName.SERVICE_DETAIL_BASICINFO]: comingSoon(),
  [screenName.SERVICE_DETAIL_NETVALUE]: comingSoon(),
  [screenName.SERVICE_ONLINEINS]: comingSoon(),
  [screenName.SERVICE_DETAIL_ITEM]: comingSoon(),
  [screenName.SERVICE_TRANSACTION_DETAIL]: comingSoon(),
  [screenName.SERVICE_INFORMATION]: comingSoon(),
  [screenName.SERVICE_WEALTHNEWS_LIST]: comingSoon(),
  [screenName.SERVICE_V2_DETAIL]: comingSoon(),
  [screenName.SERVICE_DETAIL_BASICINFORMATION]: comingSoon(),
  [screenName.SERVICE_DETAIL_RAISEACCOUNT]: comingSoon(),
  [screenName.SERVICE_DETAIL_PRODUCTTRAIN]: comingSoon(),
  [screenName.SERVICE_DETAIL_PRODUCTATTACHMENT]: comingSoon(),
  [screenName.SERVICE_LIST]: comingSoon(),
  [screenName.BANK]: comingSoon(),
  [screenName.SERVICE_WEALTH_DETAIL]: comingSoon(),
  [screenName.SERVICE_WEALTH_LIST]: comingSoon(),
  [screenName.SERVICE_DETAIL_MATERIAL]: comingSoon(),
  [screenName.SERVICE_DETAIL_DETAIL]: comingSoon(),
  [screenName.SERVICE_DETAIL_VALUE]: comingSoon(),
  [screenName.SERVICE_V2_POSTER]: comingSoon(),
  [screenName.SERVICE_V2_POSTER_SETTING]: comingSoon(),
});
