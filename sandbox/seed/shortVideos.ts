import { enumType } from "@/common/enumType";
import type { PickedProduct } from "@/net/records/PickableProduct";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";
import { type Recording, recordingOf } from "./recordings";

/** A short vertical video that advisers share. */
export interface ShortVideo {
  id: number;
  title: string;
  /** A path. Empty if the video has no cover and shows one of its frames instead. */
  cover: string;
  recording: Recording;
  time: number;
  /** The product that an adviser has added below the video. */
  product?: PickedProduct;
}

/** The titles of the videos with the texts on their covers. */
const lines: readonly (readonly [title: string, cover: string])[] = [
  ["一分钟看懂：利率下行，存款还香吗", "存款还香吗"],
  ["给父母买保险，先看这三条（健康告知、续保条件、免赔额），别等体检报告出来才着急", ""],
  ["黄金又涨了，现在上车晚不晚", "黄金又涨了"],
  ["孩子压岁钱的三种打理方法", "压岁钱怎么放"],
  ["什么是家族信托，三个关键词讲明白", "家族信托是什么"],
];

export function seedShortVideos(calendar: Calendar): ShortVideo[] {
  const videos = lines.map(([title, cover], index): ShortVideo => {
    const id = firstId.shortVideo + index;
    const time = calendar.daysAgo(index * 2, 18);
    return { id, title, cover: cover && pictureOf("poster", cover), recording: recordingOf("UPRIGHT_VIDEO", id), time };
  });
  videos[0]!.product = { id: example.investmentProduct.id, firstProperty: enumType.productFirstProperty.INVEST_SERVICE };
  return videos;
}
