/*
 * Ties the names of the education screens to their parameters and their components. The parameters
 * exist only for the type checker, which merges them into the app-wide `ScreenParams`. The
 * components are the part that exists at run time, exported as one map. A screen appears under the
 * same name in both, so adding or renaming one means changing both.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { EducationList, type EducationListParams } from "./EducationList/EducationList";
import { EducationMedia, type EducationMediaDetailParams } from "./EducationMedia/EducationMedia";
import { EducationTopic, type EducationTopicParams } from "./EducationTopic/EducationTopic";
import { EducationVisits, type EducationVisitsParams } from "./EducationVisits/EducationVisits";
import { LiveShow, type LiveShowParams } from "./LiveShow/LiveShow";
import { LiveShows } from "./LiveShows/LiveShows";
import { EducationPoster, type EducationPosterParams } from "./posters/EducationPoster";
import { LiveShowPoster, type LiveShowPosterParams } from "./posters/LiveShowPoster";
import { ShortVideo, type ShortVideoParams } from "./ShortVideo/ShortVideo";
import { ShortVideos } from "./ShortVideos/ShortVideos";
import { TopicItems, type TopicItemsParams } from "./TopicItems/TopicItems";

/**
 * Extends the interface in its own module instead of replacing it, so other modules can add their
 * screens in the same way. The computed keys compile only while the members of `screenName` have
 * literal types.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * An empty object type stands for a screen without parameters of its own.
     */
    [screenName.LIVE_SHOW_LIST]: {};
    [screenName.LIVE_SHOW_DETAIL]: LiveShowParams;
    [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: LiveShowPosterParams;
    [screenName.EDUCATION_LIST]: EducationListParams;
    /**
     * Despite the name, this poster also serves a single course: it is about the list only if
     * `course` is missing.
     */
    [screenName.EDUCATION_LIST_SHARE_POSTER]: EducationPosterParams;
    [screenName.EDUCATION_TOPIC_DETAIL]: EducationTopicParams;
    [screenName.EDUCATION_MEDIA_DETAIL]: EducationMediaDetailParams;
    [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: EducationVisitsParams;
    [screenName.EDUCATION_TOPIC_DETAIL_LIST]: TopicItemsParams;
    [screenName.SHORT_VIDEO_LIST]: {};
    [screenName.SHORT_VIDEO_DETAIL]: ShortVideoParams;
  }
}

export const screens = defineScreens<"education">({
  [screenName.LIVE_SHOW_LIST]: LiveShows,
  [screenName.LIVE_SHOW_DETAIL]: LiveShow,
  [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: LiveShowPoster,
  [screenName.EDUCATION_LIST]: EducationList,
  [screenName.EDUCATION_LIST_SHARE_POSTER]: EducationPoster,
  [screenName.EDUCATION_TOPIC_DETAIL]: EducationTopic,
  [screenName.EDUCATION_MEDIA_DETAIL]: EducationMedia,
  [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: EducationVisits,
  [screenName.EDUCATION_TOPIC_DETAIL_LIST]: TopicItems,
  [screenName.SHORT_VIDEO_LIST]: ShortVideos,
  [screenName.SHORT_VIDEO_DETAIL]: ShortVideo,
});
