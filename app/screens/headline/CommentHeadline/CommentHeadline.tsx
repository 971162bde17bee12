import type { FinanceBlock } from "@/cards/SharePageModules/PageBlock";
import { Screen } from "@/uiKit";

export interface CommentHeadlineParams {
  data: FinanceBlock;
}

/** The adviser's view of the headline, which customers read below it. */
export class CommentHeadline extends Screen<CommentHeadlineParams> {}
