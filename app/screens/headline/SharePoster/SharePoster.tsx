import { Screen } from "@/uiKit";
import type { HeadlinePosterData } from "./HeadlinePosterData";

export interface SharePosterParams {
  data: HeadlinePosterData;
  /** Told once the picture has been handed over. */
  shareSuccess?: (by: { userName: string }) => void;
}

/** Makes a picture of a block of the paper, or of a picture from the moments, and hands it to WeChat. */
export class SharePoster extends Screen<SharePosterParams> {}
