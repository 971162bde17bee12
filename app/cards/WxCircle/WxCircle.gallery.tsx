import type { MomentsPost } from "@/net/records/MomentsPost";
import { WxCircle } from "./WxCircle";

const ignore = () => {};
const picture = (name: string) => ({ avatar: `/pictures/poster/${name}.svg` });
const post: MomentsPost = {
  id: 1,
  author: { name: "天维市场部" },
  comment: "愿您岁岁平安。",
  avatar: [picture("岁岁平安")],
  shareNumber: 12,
};
const long = Array.from({ length: 9 }, (_, index) => `${index + 1}. 给家人的保障，先看清单，再看价格。`).join("\n");

const draw = (data: Partial<MomentsPost>) => (
  <WxCircle data={{ ...post, ...data }} onPressForward={ignore} onPressArticle={ignore} onPressImage={ignore} />
);

export default {
  "一张图片，有人转发过": draw({ timeShared: "2026-01-05T08:30:00", userName: "林晓峰 转发过" }),
  "长文字，三张以上图片": draw({ comment: long, avatar: ["一", "二", "三", "四"].map(picture) }),
  "文章，没有文字": draw({
    comment: "",
    uri: "https://example.com/",
    title: "家族信托不只是富豪的事：三个真实场景，以及您今天就能做的准备",
  }),
};
