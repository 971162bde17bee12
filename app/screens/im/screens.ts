import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import type { ImPartner } from "@/net/records/ImConversation";
import type { ImGroupInfo } from "@/net/records/ImGroup";
import { comingSoon } from "@/screen/ComingSoon";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.IM_CONVERSATION_LIST]: {
      /** Adds a tab with the experts whom advisers can ask. */
      showZorvaneExpert?: boolean;
    };
    [screenName.IM_SET_WECHAT]: {};
    [screenName.IM_CONVERSATION_DETAIL]: { data: ImPartner };
    /** A new group (0) with the partner of a single chat, or more people for a group (1). */
    [screenName.IM_CONVERSATION_SELECT_EXPERT]: { type: 0; toIdentifier: string } | { type: 1; groupId: string };
    [screenName.IM_CONVERSATION_GROUP_SETTING]: { groupId: string };
    [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: { groupInfo: ImGroupInfo };
    [screenName.IM_REPORT]: {};
  }
}

export const screens = defineScreens<"im">({
  [screenName.IM_CONVERSATION_LIST]: comingSoon(),
  [screenName.IM_SET_WECHAT]: comingSoon(),
  [screenName.IM_CONVERSATION_DETAIL]: comingSoon(),
  [screenName.IM_CONVERSATION_SELECT_EXPERT]: comingSoon(),
  [screenName.IM_CONVERSATION_GROUP_SETTING]: comingSoon(),
  [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: comingSoon(),
  [screenName.IM_REPORT]: comingSoon(),
});
