import { ForeignPage } from "@/uiKit";

export interface ArticleViewParams {
  uri?: string;
}

/** The article behind a post or an entry of the feed. */
export class ArticleView extends ForeignPage<ArticleViewParams> {
  constructor(props: ArticleView["props"]) {
    super(props, props.uri);
  }
}
