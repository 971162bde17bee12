import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { AchievementShare, type AchievementShareParams } from "./AchievementShare/AchievementShare";
import { Invitations } from "./Invitations/Invitations";
import { PartnerDetail, type PartnerDetailParams } from "./PartnerDetail/PartnerDetail";
import { RelationGraph } from "./RelationGraph/RelationGraph";
import { rankSort } from "./TalentBoard/medals/rankSort";
import { TalentBoard, type TalentBoardParams } from "./TalentBoard/TalentBoard";
import { TalentMessages, type TalentMessagesParams } from "./TalentMessages/TalentMessages";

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

export const screens = defineScreens<"growth">({
  [screenName.LEADS_MARKETING_CLUE_ATLAS]: { component: RelationGraph, example: {} },
  [screenName.INVITATIONS]: { component: Invitations, example: {} },
  [screenName.INVITATIONS_CARD]: { component: Invitations, example: {} },
  [screenName.INVITATIONS_LIST]: { component: Invitations, example: {} },
  [screenName.INVITATIONS_DETAIL]: {
    component: PartnerDetail,
    example: { id: 102, name: "周明远" },
    // Reminders in the agenda open this screen without a name.
    examples: { nameless: { id: 102 }, stranger: { id: 105 } },
  },
  [screenName.TALENTLIST]: { component: TalentMessages, example: {} },
  [screenName.TALENTDETAIL]: { component: TalentBoard, example: {}, examples: { empty: { time: "2018-01-01" } } },
  [screenName.TALENTSHARE]: { component: AchievementShare, example: { card: rankSort[2]! } },
});
