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

export const screens = defineScreens<"screen">({
  [screenName.H5SCREEN]: H5Screen,
  [screenName.PLAINVIDEO]: PlainVideo,
  [screenName.COMPONENTS_PDF]: PdfViewer,
  [screenName.GALLERY]: Gallery,
  [screenName.EDITOR]: Editor,
  [screenName.EXAMPLE]: Example,
  [screenName.EXAMPLE_FLATLIST]: FlatListExample,
  [screenName.EXAMPLE_VIDEO]: PlainVideo,
});
