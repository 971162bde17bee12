/*
 * Holds sample props for screens, by the screen's name. The pages, pictures, video and PDF all
 * come from the site in `env.kro.baseH5`, so the examples that show them depend on that address.
 */
import { env } from "@/common/env";
import type { ScreenExamples } from "@/navigation/ScreenExamples";

const site = env.kro.baseH5;
const video = `${site}/media/market-review.mp4`;
/**
 * Each entry is a folder and a file name, and becomes the full address of an SVG.
 */
const pictures = ["product/稳盈季季鑫一号", "article/家庭资产配置", "avatar/林晓峰"].map((picture) => `${site}/pictures/${picture}.svg`);

export const examples: ScreenExamples<"screen"> = {
  "common.h5screen": { source: { uri: `${site}/share/product?value=kp20001` } },
  "common.plainvideo": { videoUrl: video },
  "components.pdf": { title: "产品说明书", uri: `${site}/media/product/kp20001.pdf`, showWatermark: true, showShare: true },
  GALLERY: { images: pictures, index: 1 },
  "common.editor": {
    title: "邮箱",
    value: "zhouyaqin@tavix.example",
    placeholder: "输入邮箱",
    valid: { type: "email", nullable: false },
    style: { name: "邮箱" },
    onChangeValue: () => {},
  },
  componentsExapmple_VIDEO: { videoUrl: video },
};
