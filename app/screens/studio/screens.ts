import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { api } from "@/net/api";
import { comingSoon } from "@/screen/ComingSoon";
import { AttachmentPlayer, type AttachmentPlayerParams } from "./AttachmentPlayer/AttachmentPlayer";
import { PlanDetail, type PlanDetailParams } from "./plans/PlanDetail/PlanDetail";
import { PlanList, type PlanListParams } from "./plans/PlanList/PlanList";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: AttachmentPlayerParams;
    [screenName.STRATEGY_LIST]: PlanListParams;
    [screenName.STRATEGY_DETAIL]: PlanDetailParams;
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
  [screenName.STRATEGY_LIST]: {
    component: PlanList,
    example: { api: api.getAssetsList },
    examples: {
      customers: { api: api.getReservationAssets, value: 500001, hideMiniBar: true },
      none: { api: api.getReservationAssets, value: 500007, hideMiniBar: true },
    },
  },
  [screenName.STRATEGY_DETAIL]: {
    component: PlanDetail,
    example: { api: api.getAssetsDetail, value: 110003, outId: "zc110003", my: true },
    examples: {
      base: { api: api.getAssetsDetail, value: 110001, outId: "zc110001" },
      unshared: { api: api.getAssetsDetail, value: 110004, outId: "zc110004" },
      single: { api: api.getAssetsDetail, value: 110005, outId: "zc110005", my: true },
      customers: { api: api.getReservationAssetsDetail, value: 115002 },
      gone: { api: api.getAssetsDetail, value: 1 },
    },
  },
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
