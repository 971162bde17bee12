/*
 * Ties the names of the clue and visitor screens to the parameters they take and to the components
 * that show them. The declaration serves the type checker alone and leaves nothing at run time,
 * while the table is a value that is handed to the navigation. Both are keyed by the same
 * constants of screenName, so a new screen needs an entry in each.
 */
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import { defineScreens } from "@/navigation/defineScreens";
import { Alarms } from "./Alarms/Alarms";
import { ClueDetail, type ClueDetailParams } from "./ClueDetail/ClueDetail";
import { ClueGuide } from "./ClueGuide/ClueGuide";
import { ClueMerge, type ClueMergeParams } from "./ClueMerge/ClueMerge";
import { ClueTalkAdd, type ClueTalkAddParams } from "./ClueTalkAdd/ClueTalkAdd";
import { ConvertedCustomers } from "./ConvertedCustomers/ConvertedCustomers";
import { CustomerClues, type CustomerCluesParams } from "./CustomerClues/CustomerClues";
import { ForwardDetail, type ForwardDetailParams } from "./ForwardDetail/ForwardDetail";
import { MarketingAnalysis } from "./MarketingAnalysis/MarketingAnalysis";
import { MarketingClues } from "./MarketingClues/MarketingClues";
import { NewVisitors } from "./NewVisitors/NewVisitors";
import { ShareDetail, type ShareDetailParams } from "./ShareDetail/ShareDetail";
import { VisitorDetail, type VisitorDetailParams } from "./VisitorDetail/VisitorDetail";
import { VisitorPath, type VisitorPathParams } from "./VisitorPath/VisitorPath";
import { Visitors } from "./Visitors/Visitors";
import { VisitorSearch, type VisitorSearchParams } from "./VisitorSearch/VisitorSearch";
import { VisitorTags, type VisitorTagsParams } from "./VisitorTags/VisitorTags";

/**
 * Merges these entries into the interface of the navigation module, so that code using
 * ScreenParams sees them under the same type. The keys in brackets have to be constants with
 * literal types, or TypeScript rejects them in an interface.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_INVESTOR_LIST]: CustomerCluesParams;
    /**
     * Partial makes the fields optional, so the alarms can also be opened with an empty object.
     */
    [screenName.LEADS_MARKETING_CLUE_ALARM]: Partial<MaybeSignedIn>;
    [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE]: ShareDetailParams;
    [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT]: ForwardDetailParams;
    /**
     * The empty object type requires no property, so this screen can be opened without parameters.
     */
    [screenName.LEADS_MARKETING_CLUE]: {};
    [screenName.LEADS_MARKETING_CLUE_DETAIL]: ClueDetailParams;
    [screenName.LEADS_MARKETING_CLUE_MERGE]: ClueMergeParams;
    [screenName.LEADS_MARKETING_CLUE_ADD_TRACKING]: ClueTalkAddParams;
    [screenName.LEADS_MARKETING_CLUE_INVESTOR]: {};
    [screenName.LEADS_MARKETING_CLUE_GUIDE]: {};
    [screenName.LEADS_TRACK_LIST]: {};
    [screenName.LEADS_TRACK_LIST_SEARCH]: VisitorSearchParams;
    [screenName.LEADS_TRACK_INCREASE]: {};
    [screenName.LEADS_TRACK_INCREASE_DETAIL]: VisitorPathParams;
    [screenName.LEADS_MARKETING_CLUE_ANALYSIS]: {};
    [screenName.LEADS_TRACK_DETAIL]: VisitorDetailParams;
    [screenName.LEADS_TRACK_TAG_ADD]: VisitorTagsParams;
  }
}

/**
 * The names don't follow the components: the LEADS_TRACK entries lead to the visitor screens,
 * LEADS_MARKETING_CLUE_INVESTOR to ConvertedCustomers, and LEADS_INVESTOR_LIST to CustomerClues.
 * Look a screen up here rather than guess it from its name.
 */
export const screens = defineScreens<"clues">({
  [screenName.LEADS_INVESTOR_LIST]: CustomerClues,
  [screenName.LEADS_MARKETING_CLUE_ALARM]: Alarms,
  [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE]: ShareDetail,
  [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT]: ForwardDetail,
  [screenName.LEADS_MARKETING_CLUE]: MarketingClues,
  [screenName.LEADS_MARKETING_CLUE_DETAIL]: ClueDetail,
  [screenName.LEADS_MARKETING_CLUE_MERGE]: ClueMerge,
  [screenName.LEADS_MARKETING_CLUE_ADD_TRACKING]: ClueTalkAdd,
  [screenName.LEADS_MARKETING_CLUE_GUIDE]: ClueGuide,
  [screenName.LEADS_MARKETING_CLUE_INVESTOR]: ConvertedCustomers,
  [screenName.LEADS_MARKETING_CLUE_ANALYSIS]: MarketingAnalysis,
  [screenName.LEADS_TRACK_LIST]: Visitors,
  [screenName.LEADS_TRACK_LIST_SEARCH]: VisitorSearch,
  [screenName.LEADS_TRACK_INCREASE]: NewVisitors,
  [screenName.LEADS_TRACK_INCREASE_DETAIL]: VisitorPath,
  [screenName.LEADS_TRACK_DETAIL]: VisitorDetail,
  [screenName.LEADS_TRACK_TAG_ADD]: VisitorTags,
});
