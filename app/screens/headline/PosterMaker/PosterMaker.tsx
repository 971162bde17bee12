import type { Poster } from "@/net/records/Poster";
import { Screen } from "@/uiKit";

export interface PosterMakerParams {
  /** Without one the adviser takes a picture of their own. */
  data?: Poster;
  /** Opened from the insurance helper, which counts shares of posters as a task. */
  isInsuranceEntry?: boolean;
}

/** Puts the adviser's card below a picture, to be saved or sent. */
export class PosterMaker extends Screen<PosterMakerParams> {}
