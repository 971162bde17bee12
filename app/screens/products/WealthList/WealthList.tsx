/*
 * Lists articles from the server and opens the tapped one as a modal. Only the id is handed over,
 * so the detail screen loads the article itself.
 */
import { api, screenName } from "@/common";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { FirstArticle, ListedArticle } from "./ListedArticle";

/** Short articles on wealth, the newest first. */
export class WealthList extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    return (
      <FlatList
        api={api.selectFortunePageByTagId}
        param={{ field: "createTime", direction: "desc" }}
        empty={{ title: "暂无内容" }}
        style={{ background: "#fff" }}
        renderItem={({ item, index, last }) => {
          const open = () => this.pushModal(screenName.SERVICE_WEALTH_DETAIL, { id: item.id });
          // Index 0 gets the large head, so a list with a single article has no ordinary row.
          if (index === 0) return <FirstArticle article={item} height={139} onPress={open} />;
          return <ListedArticle article={item} last={last} onPress={open} />;
        }}
      />
    );
  }
}
