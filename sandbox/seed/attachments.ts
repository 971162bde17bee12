import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";

const { img, pdf, audio } = enumType.fileType;

/** Files of a customer that were added in one go. */
export interface Attachment {
  id: number;
  customerId: number;
  /** A key of `attachmentClasses`. */
  classify: number;
  uploader: string;
  time: number;
  memo?: string;
  /** The adviser may delete them. */
  own: boolean;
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
  return batches.map((batch, index) => ({
    id: firstId.attachment + index,
    customerId: example.customer.id,
    uploader: batch.own ? "林晓峰" : "后台",
    time: calendar.daysAgo(40 - 10 * index, 11),
    ...batch,
  }));
}
