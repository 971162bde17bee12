import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import type { EducationCourse } from "@/net/records/EducationCourse";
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

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LIVE_SHOW_LIST]: {};
    [screenName.LIVE_SHOW_DETAIL]: LiveShowParams;
    [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: LiveShowPosterParams;
    [screenName.EDUCATION_LIST]: EducationListParams;
    [screenName.EDUCATION_LIST_SHARE_POSTER]: EducationPosterParams;
    [screenName.EDUCATION_TOPIC_DETAIL]: EducationTopicParams;
    [screenName.EDUCATION_MEDIA_DETAIL]: EducationMediaDetailParams;
    [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: EducationVisitsParams;
    [screenName.EDUCATION_TOPIC_DETAIL_LIST]: TopicItemsParams;
    [screenName.SHORT_VIDEO_LIST]: {};
    [screenName.SHORT_VIDEO_DETAIL]: ShortVideoParams;
  }
}

const { baseH5, baseService } = env.kro;
const pictureOf = (kind: string, text: string) => `${baseH5}/pictures/${kind}/${encodeURIComponent(text)}.svg`;

const show = {
  id: 180001,
  title: "年末资产配置直播：明年的钱放哪里",
  url: pictureOf("live", "年末资产配置直播：明年的钱放哪里"),
  startTime: "2026-12-23 19:30:00",
  briefIntroduction: "首席经济学家与您聊聊利率、黄金和权益市场。",
};
const trust = { id: 180002, title: "家族信托答疑专场", poster: pictureOf("poster", "家族信托答疑专场") };
const topic = { id: 170001, type: "TOPIC", title: "家庭资产配置十讲" } as const;
const items: EducationCourse[] = [
  { id: 170101, type: "AUDIO", title: "第一讲：先画一张家庭资产表", duration: 187, visitCounts: 862 },
  { id: 170104, type: "VIDEO", title: "第四讲：保障在前，收益在后", duration: 75, visitCounts: 1204 },
  { id: 170010, type: "TOPIC", title: "读懂信托合同" },
];
const entCourseVos = items.map((item) => ({ ...item, picUrl: pictureOf("course", item.title!) }));
const video = (id: number) => ({ id, source: { uri: `${baseService}/advisor/advShotVideoDetail?id=${id}&isRn=1` } });

export const screens = defineScreens<"education">({
  [screenName.LIVE_SHOW_LIST]: { component: LiveShows, example: {} },
  [screenName.LIVE_SHOW_DETAIL]: {
    component: LiveShow,
    example: { id: 180001 },
    examples: { announced: { id: 180002 }, internal: { id: 180003 } },
  },
  [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: {
    component: LiveShowPoster,
    example: { data: show },
    examples: { picture: { data: trust } },
  },
  [screenName.EDUCATION_LIST]: { component: EducationList, example: {} },
  [screenName.EDUCATION_LIST_SHARE_POSTER]: {
    component: EducationPoster,
    example: { data: { poster: pictureOf("poster", topic.title), title: topic.title }, course: topic },
    examples: { series: { data: { poster: pictureOf("poster", "财商Club"), title: "财商Club" } } },
  },
  [screenName.EDUCATION_TOPIC_DETAIL]: { component: EducationTopic, example: { course: { id: 170001 } } },
  [screenName.EDUCATION_MEDIA_DETAIL]: {
    component: EducationMedia,
    example: { course: { id: 170002, type: "VIDEO" } },
    examples: { audio: { course: { id: 170003, type: "AUDIO" } } },
  },
  [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: {
    component: EducationVisits,
    example: { course: { id: 170002 } },
    examples: { nobody: { course: { id: 170101 } } },
  },
  [screenName.EDUCATION_TOPIC_DETAIL_LIST]: { component: TopicItems, example: { course: { ...topic, entCourseVos } } },
  [screenName.SHORT_VIDEO_LIST]: { component: ShortVideos, example: {} },
  [screenName.SHORT_VIDEO_DETAIL]: { component: ShortVideo, example: video(260001), examples: { long: video(260002) } },
});
