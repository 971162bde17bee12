import { LiveShowItem } from "@/cards/cardLibrary";
import { api, enumType, image, screenName, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { liveShowTarget } from "@/links/liveShowTarget";
import type { Id } from "@/net/records/Id";
import type { LiveShow } from "@/net/records/LiveShow";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";

interface Category {
  /** Missing for the category that contains all shows. */
  id?: Id;
  name?: string;
}

/** The enterprise's live shows, with a tab for each category. */
export class LiveShows extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #categories = this.query(() => withFallbackMessage(api.liveShowCategories, "分类获取失败")());

  override componentDidMount(): void {
    super.componentDidMount();
    void this.withLoadingView(() => this.#categories.loadIfNeeded());
  }

  readonly #search = (): void => this.showModal(screenName.SEARCH, { type: enumType.globalSearchType.liveshow, singleSearch: true });

  readonly #renderShow = ({ item }: { item: LiveShow }) => (
    <BaseTouchable onPress={() => this.openTarget(liveShowTarget(item.id))}>
      <LiveShowItem data={item} />
    </BaseTouchable>
  );

  #renderShows({ id }: Category) {
    return (
      <FlatList
        api={api.liveShowList}
        param={id === undefined ? {} : { kroCategoryId: id }}
        renderItem={this.#renderShow}
        empty={{ title: "暂无数据" }}
      />
    );
  }

  override renderHeader() {
    return this.headerWith({ rightIcon: image.discovery.search, rightLabel: "搜索", onPressRight: this.#search });
  }

  override renderBody() {
    const { data: categories = [], isPending } = this.#categories.getState();
    if (isPending) return null;
    // Without categories, or if they can't be loaded, shows all live shows without tabs.
    if (categories.length === 0) return this.#renderShows({});
    return (
      <TabPages renderTabBar={HeaderTabs} ahead={1}>
        {categories.map((category) => (
          <TabPage key={category.id ?? "all"} tabLabel={asString(category.name) ?? "-"}>
            {this.#renderShows(category)}
          </TabPage>
        ))}
      </TabPages>
    );
  }
}
