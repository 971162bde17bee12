import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { FirstArticle, ListedArticle } from "../WealthList/ListedArticle";
import { sampleArticles } from "./sampleArticles";

/** Sample articles on wealth, to read the titles of. */
export class WealthNewsList extends Screen {
  static override readonly frame = { scrollEnabled: false };

  override renderBody() {
    return (
      <FlatList
        mock
        data={sampleArticles}
        style={{ background: "#fff" }}
        renderHeader={() => <FirstArticle article={sampleArticles[0]!} height={140} />}
        renderItem={({ item, last }) => <ListedArticle article={item} readers={item.visitors} last={last} />}
        renderFooter={() => HSpaceing}
      />
    );
  }
}
