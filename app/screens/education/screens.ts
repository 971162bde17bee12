import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { EducationPoster, type EducationPosterParams } from "./EducationPoster/EducationPoster";
import { LiveShowPoster, type LiveShowPosterParams } from "./EducationPoster/LiveShowPoster";
import { LiveShow, type LiveShowParams } from "./LiveShow/LiveShow";
import { LiveShows } from "./LiveShows/LiveShows";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LIVE_SHOW_LIST]: {};
    [screenName.LIVE_SHOW_DETAIL]: LiveShowParams;
    [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER]: LiveShowPosterParams;
    [screenName.EDUCATION_LIST_SHARE_POSTER]: EducationPosterParams;
  }
}

const { baseH5 } = env.kro;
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
  [screenName.EDUCATION_LIST]: comingSoon(),
  [screenName.EDUCATION_LIST_SHARE_POSTER]: {
    component: EducationPoster,
    example: { data: { poster: pictureOf("poster", topic.title), title: topic.title }, course: topic },
    examples: { series: { data: { poster: pictureOf("poster", "财商Club"), title: "财商Club" } } },
  },
  [screenName.EDUCATION_TOPIC_DETAIL]: comingSoon(),
  [screenName.EDUCATION_MEDIA_DETAIL]: comingSoon(),
  [screenName.EDUCATION_MEDIA_DETAIL_RECORD]: comingSoon(),
  [screenName.EDUCATION_TOPIC_DETAIL_LIST]: comingSoon(),
  [screenName.SHORT_VIDEO_LIST]: comingSoon(),
  [screenName.SHORT_VIDEO_DETAIL]: comingSoon(),
});
