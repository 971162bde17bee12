import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { Editor, type EditorParams } from "./Editor/Editor";
import { Example } from "./Example/Example";
import { FlatListExample } from "./FlatListExample/FlatListExample";
import { Gallery, type GalleryParams } from "./Gallery/Gallery";
import { H5Screen, type H5ScreenParams } from "./H5Screen/H5Screen";
import { PdfViewer, type PdfViewerParams } from "./PdfViewer/PdfViewer";
import { PlainVideo, type PlainVideoParams } from "./PlainVideo/PlainVideo";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.H5SCREEN]: H5ScreenParams;
    [screenName.PLAINVIDEO]: PlainVideoParams;
    [screenName.COMPONENTS_PDF]: PdfViewerParams;
    [screenName.GALLERY]: GalleryParams;
    [screenName.EDITOR]: EditorParams;
    [screenName.EXAMPLE_VIDEO]: PlainVideoParams;
  }
}

const site = env.kro.baseH5;
const video = `${site}/media/market-review.mp4`;
const pictures = ["product/稳盈季季鑫一号", "article/秋季市场展望", "avatar/林晓峰"].map((picture) => `${site}/pictures/${picture}.svg`);

export const screens = defineScreens<"screen">({
  [screenName.H5SCREEN]: { component: H5Screen, example: { source: { uri: `${site}/share/product?value=kp20001` } } },
  [screenName.PLAINVIDEO]: { component: PlainVideo, example: { videoUrl: video } },
  [screenName.COMPONENTS_PDF]: {
    component: PdfViewer,
    example: { title: "产品说明书", uri: `${site}/media/product/kp20001.pdf`, showWatermark: true, showShare: true },
  },
  [screenName.GALLERY]: { component: Gallery, example: { images: pictures, index: 1 } },
  [screenName.EDITOR]: {
    component: Editor,
    example: {
      title: "邮箱",
      value: "zhouyaqin@tavix.example",
      placeholder: "输入邮箱",
      valid: { type: "email", nullable: false },
      style: { name: "邮箱" },
      onChangeValue: () => {},
    },
  },
  [screenName.EXAMPLE]: { component: Example, example: {} },
  [screenName.EXAMPLE_FLATLIST]: { component: FlatListExample, example: {} },
  [screenName.EXAMPLE_VIDEO]: { component: PlainVideo, example: { videoUrl: video } },
});
