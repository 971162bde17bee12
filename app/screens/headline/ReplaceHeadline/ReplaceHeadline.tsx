import type { PageBlock } from "@/cards/SharePageModules/PageBlock";
import { Screen } from "@/uiKit";

export interface ReplaceHeadlineParams {
  /** The paper's blocks as they are shown. */
  data: readonly PageBlock[];
}

/** Puts another item of the paper into the headline's place. */
export class ReplaceHeadline extends Screen<ReplaceHeadlineParams> {}
