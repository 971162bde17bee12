/*
 * Registers the screens of this area in two places that must agree. The type declaration tells
 * which parameters belong to a screen name, and the `screens` map tells which class is shown for
 * it. The names come from `screenName` in both, so callers such as `SignUps` can open a screen by
 * its name without importing its class.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { ActivityDetail, type ActivityDetailParams } from "./ActivityDetail/ActivityDetail";
import { ActivityList, type ActivityListParams } from "./ActivityList/ActivityList";
import { ActivitySearch, type ActivitySearchParams } from "./ActivitySearch/ActivitySearch";
import { ArticleDetail, type ArticleDetailParams } from "./ArticleDetail/ArticleDetail";
import { ArticleList, type ArticleListParams } from "./ArticleList/ArticleList";
import { Enrollment, type EnrollmentParams } from "./Enrollment/Enrollment";
import { EnrollmentEdit, type EnrollmentEditParams } from "./Enrollment/EnrollmentEdit";
import { EnrollmentInfo, type EnrollmentInfoParams } from "./Enrollment/EnrollmentInfo";
import { FormerCustomers } from "./FormerCustomers/FormerCustomers";
import { LinkViewer, type LinkViewerParams } from "./LinkViewer/LinkViewer";
import { PartnerSignUps, type PartnerSignUpsParams } from "./PartnerSignUps/PartnerSignUps";
import { SharePoster, type SharePosterParams } from "./SharePoster/SharePoster";
import { SignUps, type SignUpsParams } from "./SignUps/SignUps";

/**
 * Adds entries to an interface of another module by declaration merging. This exists only for the
 * type checker and leaves nothing at run time. The parameter types are imported from the screens
 * themselves, so a change there applies here as well.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.DISCOVERY_CONTENT_DETAIL]: ArticleDetailParams;
    [screenName.DISCOVERY_CONTENT_LIST]: ArticleListParams;
    [screenName.DISCOVERY_DISPLAY_LINK]: LinkViewerParams;
    [screenName.DISCOVERY_ACTIVITY_LIST]: ActivityListParams;
    [screenName.DISCOVERY_ACTIVITY_DETAIL]: ActivityDetailParams;
    [screenName.DISCOVERY_ACTIVITY_SEARCH]: ActivitySearchParams;
    [screenName.DISCOVERY_ACTIVITY_APPLY]: SignUpsParams;
    [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: PartnerSignUpsParams;
    /**
     * Takes no parameters: `SignUps` opens it with the name alone.
     */
    [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: {};
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: EnrollmentParams;
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: EnrollmentInfoParams;
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: EnrollmentEditParams;
    /**
     * A union in which `type` decides whether `data` is an activity or a course.
     */
    [screenName.SHAREPOSTER]: SharePosterParams;
  }
}

/**
 * A new screen needs an entry here and, for its parameters, one in `ScreenParams` above.
 */
export const screens = defineScreens<"discovery">({
  [screenName.DISCOVERY_CONTENT_DETAIL]: ArticleDetail,
  [screenName.DISCOVERY_CONTENT_LIST]: ArticleList,
  [screenName.DISCOVERY_DISPLAY_LINK]: LinkViewer,
  [screenName.DISCOVERY_ACTIVITY_LIST]: ActivityList,
  [screenName.DISCOVERY_ACTIVITY_DETAIL]: ActivityDetail,
  [screenName.DISCOVERY_ACTIVITY_APPLY]: SignUps,
  [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: PartnerSignUps,
  [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: FormerCustomers,
  [screenName.DISCOVERY_ACTIVITY_SEARCH]: ActivitySearch,
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: Enrollment,
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: EnrollmentInfo,
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: EnrollmentEdit,
  [screenName.SHAREPOSTER]: SharePoster,
});
