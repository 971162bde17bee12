import type { CardText } from "@/common/cardTexts";
import type { User } from "@/common/User";
import { saves, v1, v2, type NoParams, type WithToken } from "../call";

/** The adviser's own record, with further data of the business card. */
export interface MyInfo extends User {
  posterSet?: unknown;
  displayCusNum?: boolean | number;
  thumbsCount?: number;
}

/** The fields of the business card. Every save must include all of them. */
export type CardRecord = Partial<
  Pick<MyInfo, CardText | "displayCusNum" | "email" | "enterpirseAddress" | "enterpirseName" | "pictureUrl">
>;

export interface CardConfig {
  /** The codes of the card styles that advisers can choose, joined by commas. */
  cardCfg?: string;
  /** The fields of the card that the adviser may edit. */
  modifyColumn?: { company?: boolean; position?: boolean; address?: boolean };
}

/** The enterprise's texts for shares. "##name##" is replaced by the adviser's name. */
interface ShareTexts {
  advisiorName?: string;
  morningPaperShareDesc?: string;
  morningPaperSharePicUrl?: string;
  cooperationInvitationDesc?: string;
}

/** The calls that return the adviser's own record, alone or among the team's. */
export const ownRecordCalls = ["getMyInfo", "getMyTeamList", "searchTeamMember", "getMyTeamDetail"] as const;

export const adviser = {
  getMyInfo: v2<WithToken, MyInfo>("passport", "passport.advisor.myInfo"),
  updateMyCard: saves(v2<CardRecord>("passport", "passport.advisor.updateMyCard"), ...ownRecordCalls),
  updateCardStyle: saves(v2<{ style: number | string }>("passport", "passport.advisor.updateMyStyle"), "getMyInfo"),
  passportUpdatePosterSet: saves(
    v2<[posterSet: unknown]>("passport", "passport.advisor.updatePosterSet", {
      record: (posterSet) => ({ posterSet }),
    }),
    "getMyInfo",
  ),
  /** Returns the JSON text of a record. The record's `value` is the JSON text of the enterprise's page configuration. */
  passportCardConfig: v2<NoParams, string>("passport", "passport.card.config"),
  /** Returns a picture as Base64 PNG. */
  qrCodePic: v1<NoParams, string>("/advisor/qrCodePic.json"),
  searchCardConfig: v1<NoParams, CardConfig>("/saas/advisorAppConfig/searchCardConfig.json"),
  searchCardShareCopywritingConfig: v1<NoParams, ShareTexts>("/saas/advisorAppConfig/searchShareCopywritingConfig.json"),
};
