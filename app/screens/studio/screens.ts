import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { AttachmentPlayer, type AttachmentPlayerParams } from "./AttachmentPlayer/AttachmentPlayer";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: AttachmentPlayerParams;
  }
}

const media = `${env.kro.baseH5}/media`;

export const screens = defineScreens<"studio">({
  [screenName.STUDIO_APPOINT]: comingSoon(),
  [screenName.STUDIO_APPOINT_REJECT]: comingSoon(),
  [screenName.STUDIO_APPOINT_ATTACHMENT]: comingSoon(),
  [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: {
    component: AttachmentPlayer,
    example: { mediaType: "VIDEO", url: `${media}/market-review.mp4` },
    examples: { audio: { mediaType: "AUDIO", url: `${media}/morning-broadcast.mp3` } },
  },
  [screenName.STUDIO_APPOINT_ATTACHMENT_ADD]: comingSoon(),
  [screenName.STUDIO_APPOINT_BUSINESS_MODIFY]: comingSoon(),
  [screenName.STUDIO_APPOINT_INSURANCE_UPLOAD]: comingSoon(),
  [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO]: comingSoon(),
  [screenName.STUDIO_POLICY_QUERY]: comingSoon(),
  [screenName.STUDIO_NOTICE_LIST]: comingSoon(),
  [screenName.STRATEGY_LIST]: comingSoon(),
  [screenName.STRATEGY_DETAIL]: comingSoon(),
  [screenName.STRATEGY_ADD]: comingSoon(),
  [screenName.STRATEGY_EDIT]: comingSoon(),
  [screenName.STRATEGY_TEMPLATE_LIST]: comingSoon(),
  [screenName.STRATEGY_CATEGORY_ADD]: comingSoon(),
  [screenName.STRATEGY_CATEGORY_EDIT]: comingSoon(),
  [screenName.STRATEGY_CATEGORY_LIST]: comingSoon(),
  [screenName.STRATEGY_CATEGORY_PRODUCT_LIST]: comingSoon(),
  [screenName.STRATEGY_INVESTOR_SEND]: comingSoon(),
  [screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND]: comingSoon(),
  [screenName.STUDIO_SUPPORT]: comingSoon(),
  [screenName.STUDIO_SUPPORT_QUESTION_LIST]: comingSoon(),
  [screenName.STUDIO_SUPPORT_QUESTION_DETAIL]: comingSoon(),
  [screenName.STUDIO_DISCLOSURE_LIST]: comingSoon(),
  [screenName.STUDIO_DISCLOSURE_SUB_LIST]: comingSoon(),
  [screenName.STUDIO_DISCLOSURE_DETAIL]: comingSoon(),
  [screenName.SIGN_RECORD]: comingSoon(),
  [screenName.SIGN_RECORD_AFFAIR]: comingSoon(),
  [screenName.SIGN_RECORD_INVESTMENT]: comingSoon(),
  [screenName.SIGN_RECORD_BANK]: comingSoon(),
});
