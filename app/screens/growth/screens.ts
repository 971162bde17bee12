import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { RelationGraph } from "./RelationGraph/RelationGraph";
import { TalentBoard, type TalentBoardParams } from "./TalentBoard/TalentBoard";
import { TalentMessages, type TalentMessagesParams } from "./TalentMessages/TalentMessages";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_MARKETING_CLUE_ATLAS]: {};
    [screenName.TALENTLIST]: TalentMessagesParams;
    [screenName.TALENTDETAIL]: TalentBoardParams;
  }
}

export const screens = defineScreens<"growth">({
  [screenName.LEADS_MARKETING_CLUE_ATLAS]: { component: RelationGraph, example: {} },
  [screenName.INVITATIONS]: comingSoon(),
  [screenName.INVITATIONS_CARD]: comingSoon(),
  [screenName.INVITATIONS_LIST]: comingSoon(),
  [screenName.INVITATIONS_DETAIL]: comingSoon(),
  [screenName.TALENTLIST]: { component: TalentMessages, example: {} },
  [screenName.TALENTDETAIL]: { component: TalentBoard, example: {}, examples: { empty: { time: "2018-01-01" } } },
  [screenName.TALENTSHARE]: comingSoon(),
});
