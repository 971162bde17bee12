import { Screen } from "@/uiKit";

/** Holds the place of a list of short videos. The enterprise's own page lists them. */
export class ShortVideos extends Screen {
  override renderBody() {
    return this.renderEmpty({ title: "短视频" });
  }
}
