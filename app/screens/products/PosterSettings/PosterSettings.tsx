import { Screen } from "@/uiKit";
import type { ProductPosterParams } from "../ProductPoster/ProductPoster";

export interface PosterSettingsParams extends ProductPosterParams {
  /** Told after each change. */
  refereshSetting?: () => void;
}

/** What stands on the adviser's posters. */
export class PosterSettings extends Screen<PosterSettingsParams> {}
