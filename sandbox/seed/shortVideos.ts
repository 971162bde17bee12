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
}

/** The product that an adviser has added below a video. */
export interface VideoProduct {
  adviserId: number;
  videoId: number;
  /** The product's id or number, as `productBy` takes them. */
  productId: number | string;
}

/** The titles of the videos with the texts on their covers. */
const lines: readonly (readonly [title: string, cover: string])[] = [
  ["一分钟看懂：利率下行，存款还香吗", "存款还香吗"],
  ["给父母买保险，先看这三条（健康告知、续保条件、免赔额），别等体检报告出来才着急", ""],
  ["金价有涨有跌，家里放多少合适", "黄金放多少"],
  ["孩子的零花钱，三种给法", "零花钱怎么给"],
  ["什么是家族信托，三个关键词讲明白", "家族信托是什么"],
];

export function seedShortVideos(calendar: Calendar): ShortVideo[] {
  return lines.map(([title, cover], index) => {
    const id = firstId.shortVideo + index;
    const time = calendar.daysAgoOnWorkday(index * 2, 18, 50 - index * 11);
    return { id, title, cover: cover && pictureOf("poster", cover), recording: recordingOf("UPRIGHT_VIDEO", id), time };
  });
}

export const seedVideoProducts = (): VideoProduct[] => [
  { adviserId: example.adviser.id, videoId: firstId.shortVideo, productId: example.investmentProduct.id },
];
