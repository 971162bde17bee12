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

const pictureUrl = "/pictures/course/量化策略的钱从哪里来.svg";

/** The courses of a topic. */
const members: TopicCoursesParams["data"] = [
  { id: 166001, relationCourseId: 160010, type: 2, title: "量化策略的钱从哪里来", summary: "中性、指增与多策略的区别。", pictureUrl },
  { id: 166002, relationCourseId: 160011, type: 1, title: "净值回撤的那几天，该对客户说什么", author: "研究部" },
  { id: 166003, relationCourseId: 160013, type: 3, title: "CTA 与股票为什么走势相反", summary: "用一次真实行情讲明白。" },
];

const savedCourse = {
  id: 160001,
  type: 2,
  title: "新人必修课",
  summary: "入职第一周要知道的人、事和系统。",
  pictureUrl: "/pictures/course/新人必修课.svg",
};

const lesson = (id: number, className: string, film: string) => ({ id, className, classUrl: `/media/${film}-${id}.mp4` });

const longCourse = {
  ...savedCourse,
  isMuti: 1,
  enableCache: true,
  sections: [
    {
      sectionName: "第一章 认识公司",
      classes: [lesson(165001, "公司从哪里来", "harbour"), lesson(165002, "谁能帮你：十二个部门和它们的窗口", "forest")],
    },
    {
      sectionName: "第二章 开始工作",
      classes: [
        lesson(165003, "打开工作台的第一天", "mountains"),
        lesson(165004, "第一位客户怎么录入，资料不全时先填哪几项", "market-review"),
        lesson(165005, "下班前的五分钟", "sunrise"),
      ],
    },
  ],
};

export const screens = defineScreens<"college">({
  [screenName.COLLEGE_VIDEO_DETAIL]: {
    component: MediaCourse,
    example: { course: { id: 160001, type: 2, title: "新人必修课" } },
    examples: { audio: { course: { id: 160005, type: 3 } }, unsectioned: { course: { id: 160007 } } },
  },
  [screenName.COLLEGE_PLAIN_DETAIL]: { component: ArticleCourse, example: { course: { id: 160002 } } },
  [screenName.COLLEGE_HISTORY]: { component: WatchHistory, example: {} },
  [screenName.COLLEGE_VIDEO_DETAIL_TOPICLIST]: { component: TopicCourses, example: { data: members } },
  [screenName.COLLEGE_VIDEO_DETAIL_DOWNLIST]: { component: LessonDownloads, example: { course: longCourse } },
  [screenName.COLLEGE_TOPIC_DETAIL]: { component: TopicCourse, example: { course: { id: 160012 } } },
  [screenName.COLLEGE_OFFLINE]: { component: OfflineCache, example: {} },
  [screenName.COLLEGE_OFFLINE_DOWNLOAD]: { component: RunningDownloads, example: {} },
  [screenName.COLLEGE_OFFLINE_CHAPTER]: { component: DownloadedLessons, example: { course: savedCourse } },
  [screenName.COLLEGE_OFFLINE_SELECT]: {
    component: OfflineSelection,
    example: { course: { id: 160001 } },
    examples: { topic: { course: { id: 160012 } }, locked: { course: { id: 160014 } } },
  },
});
