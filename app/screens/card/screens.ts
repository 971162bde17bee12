/*
 * Ties each card screen's name to the parameters it takes and to the component that shows it. The
 * type declaration and the map passed to `defineScreens` use the same `screenName` constants as
 * keys, so a new screen needs an entry in both.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { CardEditor, type CardEditorParams } from "./CardEditor/CardEditor";
import { CardStyles } from "./CardStyles/CardStyles";
import { InvitationCard, type InvitationCardParams } from "./InvitationCard/InvitationCard";
import { MarketingHome } from "./MarketingHome/MarketingHome";
import { SmartCard, type SmartCardParams } from "./SmartCard/SmartCard";

/**
 * TypeScript merges these entries into the existing `ScreenParams` interface. `{}` stands for a
 * screen that requires no parameters.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_MARKETING]: {};
    [screenName.LEADS_CARD]: SmartCardParams;
    [screenName.LEADS_MARKETING_PAGE_CHANGE_CARD]: {};
    [screenName.STUDIO_SHARE]: InvitationCardParams;
    [screenName.STUDIO_SHARE_EDIT]: CardEditorParams;
  }
}

export const screens = defineScreens<"card">({
  [screenName.LEADS_MARKETING]: MarketingHome,
  [screenName.LEADS_CARD]: SmartCard,
  [screenName.LEADS_MARKETING_PAGE_CHANGE_CARD]: CardStyles,
  [screenName.STUDIO_SHARE]: InvitationCard,
  [screenName.STUDIO_SHARE_EDIT]: CardEditor,
});
