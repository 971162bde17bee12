import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { ArticleCourse, type ArticleCourseParams } from "./ArticleCourse/ArticleCourse";
import { DownloadedLessons, type DownloadedLessonsParams } from "./DownloadedLessons/DownloadedLessons";
import { LessonDownloads, type LessonDownloadsParams } from "./LessonDownloads/LessonDownloads";
import { MediaCourse, type MediaCourseParams } from "./MediaCourse/MediaCourse";
import { OfflineCache } from "./OfflineCache/OfflineCache";
import { OfflineSelection, type OfflineSelectionParams } from "./OfflineSelection/OfflineSelection";
import { RunningDownloads } from "./RunningDownloads/RunningDownloads";
import { TopicCourse, type TopicCourseParams } from "./TopicCourse/TopicCourse";
import { TopicCourses, type TopicCoursesParams } from "./TopicCourses/TopicCourses";
import { WatchHistory } from "./WatchHistory/WatchHistory";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.COLLEGE_VIDEO_DETAIL]: MediaCourseParams;
    [screenName.COLLEGE_PLAIN_DETAIL]: ArticleCourseParams;
    [screenName.COLLEGE_HISTORY]: {};
    [screenName.COLLEGE_OFFLINE_DOWNLOAD]: {};
    [screenName.COLLEGE_VIDEO_DETAIL_DOWNLIST]: LessonDownloadsParams;
    [screenName.COLLEGE_OFFLINE_CHAPTER]: DownloadedLessonsParams;
    [screenName.COLLEGE_VIDEO_DETAIL_TOPICLIST]: TopicCoursesParams;
    [screenName.COLLEGE_TOPIC_DETAIL]: TopicCourseParams;
    [screenName.COLLEGE_OFFLINE]: {};
    [screenName.COLLEGE_OFFLINE_SELECT]: OfflineSelectionParams;
  }
}

export const screens = defineScreens<"college">({
  [screenName.COLLEGE_VIDEO_DETAIL]: MediaCourse,
  [screenName.COLLEGE_PLAIN_DETAIL]: ArticleCourse,
  [screenName.COLLEGE_HISTORY]: WatchHistory,
  [screenName.COLLEGE_VIDEO_DETAIL_TOPICLIST]: TopicCourses,
  [screenName.COLLEGE_VIDEO_DETAIL_DOWNLIST]: LessonDownloads,
  [screenName.COLLEGE_TOPIC_DETAIL]: TopicCourse,
  [screenName.COLLEGE_OFFLINE]: OfflineCache,
  [screenName.COLLEGE_OFFLINE_DOWNLOAD]: RunningDownloads,
  [screenName.COLLEGE_OFFLINE_CHAPTER]: DownloadedLessons,
  [screenName.COLLEGE_OFFLINE_SELECT]: OfflineSelection,
});
