/*
 * Ties the names of the growth screens to the parameters they take and to the classes that show
 * them. The first list only adds types to the shared `ScreenParams`, while the second passes the
 * classes to `defineScreens`. Both hold the same eight names, so a new screen needs an entry in
 * each.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { AchievementShare, type AchievementShareParams } from "./AchievementShare/AchievementShare";
import { Invitations } from "./Invitations/Invitations";
import { PartnerDetail, type PartnerDetailParams } from "./PartnerDetail/PartnerDetail";
import { RelationGraph } from "./RelationGraph/RelationGraph";
import { TalentBoard, type TalentBoardParams } from "./TalentBoard/TalentBoard";
import { TalentMessages, type TalentMessagesParams } from "./TalentMessages/TalentMessages";

/**
 * This merges with the existing interface instead of replacing it, so other files can add their
 * own screens.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_MARKETING_CLUE_ATLAS]: {};
    [screenName.INVITATIONS]: {};
    [screenName.INVITATIONS_CARD]: {};
    [screenName.INVITATIONS_LIST]: {};
    [screenName.INVITATIONS_DETAIL]: PartnerDetailParams;
    [screenName.TALENTLIST]: TalentMessagesParams;
    [screenName.TALENTDETAIL]: TalentBoardParams;
    [screenName.TALENTSHARE]: AchievementShareParams;
  }
}

/**
 * Three of the invitation names lead to the same class and take no parameters.
 */
export const screens = defineScreens<"growth">({
  [screenName.LEADS_MARKETING_CLUE_ATLAS]: RelationGraph,
  [screenName.INVITATIONS]: Invitations,
  [screenName.INVITATIONS_CARD]: Invitations,
  [screenName.INVITATIONS_LIST]: Invitations,
  [screenName.INVITATIONS_DETAIL]: PartnerDetail,
  [screenName.TALENTLIST]: TalentMessages,
  [screenName.TALENTDETAIL]: TalentBoard,
  [screenName.TALENTSHARE]: AchievementShare,
});
