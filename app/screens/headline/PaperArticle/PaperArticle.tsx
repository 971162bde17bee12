import { Screen } from "@/uiKit";

export interface PaperArticleParams {
  url: string;
}

/** The whole article behind an item of the paper. */
export class PaperArticle extends Screen<PaperArticleParams> {}
