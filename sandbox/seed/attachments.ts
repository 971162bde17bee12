import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";

const { img, pdf, video, audio } = enumType.fileType;

/** Files that were uploaded together, to a customer or to the reservation of an investment. */
export interface Attachment {
  id: number;
  customerId?: number;
  /** A key of `attachmentClasses`, only for files of a customer. */
  classify?: number;
  /** The reservation's `serviceId`. */
  reservationId?: number;
  uploader: string;
  time: number;
  memo?: string;
  /** Whether the adviser may delete the files. */
  own: boolean;
  /** Whether the files are listed, but can't be opened. */
  locked?: true;
  files: { name: string; path: string; type: number }[];
}

export const attachmentClasses: Readonly<Record<number, string>> = { 1: "身份证明", 2: "资产证明", 3: "合同文件", 99: "其他" };

export function seedAttachments(calendar: Calendar): Attachment[] {
  const identity = { name: "身份证正面.jpg", path: pictureOf("cover", "身份证正面"), type: img };
  const batches = [
    { classify: 1, files: [identity, { name: "身份证反面.jpg", path: pictureOf("cover", "身份证反面"), type: img }], own: true },
    {
      classify: 3,
      files: [{ name: "产品说明书.pdf", path: `/media/product/${example.investmentProduct.outId}.pdf`, type: pdf }],
      own: false,
    },
    { classify: 3, files: [{ name: "双录音频.mp3", path: "/media/morning-broadcast.mp3", type: audio }], memo: "签约当日录制", own: false },
  ];
  const ofCustomer = batches.map((batch, index) => ({
    customerId: example.customer.id,
    time: calendar.daysAgoOnWorkday(40 - 10 * index, 11, 6 + 17 * index),
    ...batch,
  }));
  return [...ofCustomer, ...ofReservation(calendar)].map((batch, index) => ({
    id: firstId.attachment + index,
    uploader: batch.own ? "林晓峰" : "后台",
    ...batch,
  }));
}

/** The files of the example customer's reservation: one of each kind, and a batch that only the back office can open. */
function ofReservation(calendar: Calendar): Omit<Attachment, "id" | "uploader">[] {
  const reservationId = example.reservation.kroId;
  const pages = ["签字页", "风险揭示书", "身份证正面", "身份证反面", "银行卡"];
  const photos = pages.map((page) => ({ name: `${page}.jpg`, path: pictureOf("cover", page), type: img }));
  const contract = { name: "基金合同（客户留存联）.pdf", path: `/media/product/${example.investmentProduct.outId}.pdf`, type: pdf };
  const recordings = [
    { name: "双录视频.mp4", path: "/media/market-review.mp4", type: video },
    { name: "双录音频.mp3", path: "/media/morning-broadcast.mp3", type: audio },
  ];
  return [
    { reservationId, time: calendar.workdaysAgo(3, 10, 12), memo: "签字页与证件，原件已寄出", own: true, files: photos },
    { reservationId, time: calendar.workdaysAgo(2, 16, 35), own: false, files: [contract, ...recordings] },
    {
      reservationId,
      time: calendar.workdaysAgo(1, 9, 20),
      memo: "合规留档，不对外提供",
      own: false,
      locked: true,
      files: [contract, photos[0]!],
    },
  ];
}
