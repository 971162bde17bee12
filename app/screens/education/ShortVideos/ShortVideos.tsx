import { Screen } from "@/uiKit";

/** A placeholder: the enterprise's own page lists the short videos. */
export class ShortVideos extends Screen {
  override renderBody() {
    return this.renderEmpty({ title: "短视频" });
  }
}
