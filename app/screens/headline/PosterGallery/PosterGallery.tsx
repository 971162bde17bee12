import { screenName } from "@/common";
import type { PosterQuery } from "@/net/calls/posters";
import type { Poster } from "@/net/records/Poster";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { CategoryTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { getPosterCategories } from "./getPosterCategories";
import { PosterGrid } from "./PosterGrid";

interface Tab {
  name: string;
  query: PosterQuery;
}

const recommended: Tab = { name: "推荐", query: { recommendation: "RECOMMENDATION" } };

/** The enterprise's posters, by category. */
export class PosterGallery extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #categories = this.query(getPosterCategories);

  /** The tab of the recommended posters is shown before the categories have loaded. */
  get #tabs(): Tab[] {
    const { data: categories = [] } = this.#categories;
    return [recommended, ...categories.map(({ id, name }) => ({ name, query: { categoryId: id } }))];
  }

  readonly #open = (poster: Poster): void => this.pushModal(screenName.LEADS_POSTER_PRODUCE, { data: poster });

  override renderHeader() {
    return this.headerWith({ rightTitle: "制作海报", onPressRight: () => this.pushModal(screenName.LEADS_POSTER_PRODUCE) });
  }

  override renderBody() {
    return (
      <TabPages renderTabBar={CategoryTabs} ahead={1}>
        {this.#tabs.map(({ name, query }) => (
          <TabPage key={query.categoryId ?? "recommended"} tabLabel={name}>
            <PosterGrid query={query} onPress={this.#open} />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}
