import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"customers">({
  [screenName.INVESTOR_INVESTOR]: comingSoon(),
  [screenName.INVESTOR_DETAIL]: comingSoon(),
  [screenName.INVESTOR_INVEST_LIST]: comingSoon(),
  [screenName.INVESTOR_EVALUATION]: comingSoon(),
  [screenName.INVESTOR_ADD]: comingSoon(),
  [screenName.INVESTOR_CHANNEL_LIST]: comingSoon(),
  [screenName.INVESTOR_EDIT]: comingSoon(),
  [screenName.INVESTOR_BATCH]: comingSoon(),
  [screenName.INVESTOR_ACTIVITY_LIST]: comingSoon(),
  [screenName.INVESTOR_BUSINESS_LIST]: comingSoon(),
  [screenName.INVESTOR_INSURANCE_LIST]: comingSoon(),
  [screenName.INVESTOR_BANK_LIST]: comingSoon(),
  [screenName.INVESTOR_BANK_ADD]: comingSoon(),
  [screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST]: comingSoon(),
  [screenName.TRACKING_LIST]: comingSoon(),
  [screenName.TRACKING_ADD]: comingSoon(),
  [screenName.CALENDAR_LIST]: comingSoon(),
  [screenName.CALENDAR_ADD]: comingSoon(),
  [screenName.CALENDAR_DETAIL]: comingSoon(),
  [screenName.CALENDAR_SELECT]: comingSoon(),
  [screenName.INVESTOR_LIST]: comingSoon(),
  [screenName.INVESTOR_APPLY_LIST]: comingSoon(),
});
