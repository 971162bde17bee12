import type { AffairsMaterial } from "@/net/records/AffairsMaterial";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";

/** One of each kind that the app opens, and one that it can't. */
export const affairsMaterials = ({ outId, name }: Product, { origins: { pages } }: AnswerRequest): AffairsMaterial[] =>
  [
    ["服务手册.pdf", `/media/product/${outId}.pdf`],
    ["办理流程.jpg", pictureOf("poster", name)],
    ["专家讲解.mp4", "/media/market-review.mp4"],
    ["客户问答录音.mp3", "/media/morning-broadcast.mp3"],
    ["费用测算表.xlsx", `/media/product/${outId}.xlsx`],
  ].map(([file, path]) => ({ name: file!, linkUrl: pages + path }));
