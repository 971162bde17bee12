import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";

export const screens = defineScreens<"im">({
  [screenName.IM_CONVERSATION_LIST]: comingSoon(),
  [screenName.IM_SET_WECHAT]: comingSoon(),
  [screenName.IM_CONVERSATION_DETAIL]: comingSoon(),
  [screenName.IM_CONVERSATION_SELECT_EXPERT]: comingSoon(),
  [screenName.IM_CONVERSATION_GROUP_SETTING]: comingSoon(),
  [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: comingSoon(),
  [screenName.IM_REPORT]: comingSoon(),
});
