import { ForeignPage } from "@/uiKit";

export interface ArticleViewParams {
  uri?: string;
}

/** Shows the article that a post or an entry of the feed links to. */
export class ArticleView extends ForeignPage<ArticleViewParams> {
  constructor(props: ArticleView["props"]) {
    super(props, props.uri);
  }
}
