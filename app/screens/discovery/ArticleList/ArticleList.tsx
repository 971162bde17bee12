/*
 * Shows either the enterprise's news by category or, for the insurance entry, one list of articles
 * that help to win customers. The news needs two steps: the categories are queried first, and each
 * category then gets its own list, which loads by the category's id. Both kinds of row are drawn
 * by `ListedArticle`, and a tap on either ends in `#open`, which builds the target from the
 * article, the signed-in user and the source type. The source type matters later, because it
 * decides from which service the article is loaded.
 */
import { api, enumType, image, screenName, asNumber, asString } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { ListEntry } from "@/components/FlatList/FlatList";
import { articleTarget } from "@/links/articleTarget";
import type { ArticleCategory, ArticleSummary } from "@/net/records/Article";
import type { GeneratedArticleRow } from "@/net/records/GeneratedArticle";
import { sourceType } from "@/net/records/sourceType";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HeaderTabs, HSpaceing, Screen, TabPage, TabPages } from "@/uiKit";
import { ListedArticle } from "./ListedArticle";

export interface ArticleListParams extends Partial<MaybeSignedIn> {
  /** True to list articles that help to win insurance customers, instead of the news. */
  isInsuranceEntry?: boolean;
  /** The tab that is selected first. Links can pass any value. */
  currentIndex?: { index?: unknown };
}

const empty = { source: image.blank.article, title: "暂无数据" };
/**
 * Spread into both kinds of list, so that news and insurance articles have the same header,
 * background and empty state.
 */
const listProps = { renderHeader: () => HSpaceing, empty, style: { background: "#fff" } };

/** The enterprise's news, with a tab for each category. */
export class ArticleList extends Screen<ArticleListParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * The insurance list has no categories, so the query isn't even created there. That is why the
   * field can be undefined and is read with `?.` below.
   */
  readonly #categories = this.props.isInsuranceEntry ? undefined : this.requiredQuery(() => api.getInformationCategory());

  readonly #search = (): void => this.showModal(screenName.SEARCH, { type: enumType.globalSearchType.news, singleSearch: true });

  #open(article: Pick<ArticleSummary, "id" | "subscribeCategory">, type: number): void {
    this.openTarget(articleTarget(article, this.signedIn, type));
  }

  readonly #renderNews = ({ item, last }: ListEntry<ArticleSummary>) => {
    const { title, author, releaseTime, pictureUrl } = item;
    const open = () => this.#open(item, sourceType.ARTICLE);
    return <ListedArticle title={title} author={author} time={releaseTime} picture={pictureUrl} last={last} onPress={open} />;
  };

  /**
   * These rows have other field names than the news, and the author is nested in an `attribute`
   * that can be missing. They also carry no category of their own, so the fixed "保险" is passed on,
   * together with the source type for insurance articles.
   */
  readonly #renderInsuranceArticle = ({ item, last }: ListEntry<GeneratedArticleRow>) => {
    const { id, title, attribute, timeLastUpdated, avatar } = item;
    const open = () => this.#open({ id, subscribeCategory: "保险" }, sourceType.INSURE);
    return (
      <ListedArticle title={title} author={attribute?.author?.name} time={timeLastUpdated} picture={avatar} last={last} onPress={open} />
    );
  };

  #renderCategory({ id }: ArticleCategory) {
    return <FlatList {...listProps} api={api.getContentList} param={{ categoryId: id }} renderItem={this.#renderNews} />;
  }

  override renderHeader() {
    return this.headerWith({ rightIcon: image.discovery.search, rightLabel: "搜索", onPressRight: this.#search });
  }

  override renderBody() {
    if (this.props.isInsuranceEntry)
      return (
        <FlatList {...listProps} leads api={api.getArticle} param={{ category: forInsurances }} renderItem={this.#renderInsuranceArticle} />
      );
    const categories = this.#categories?.data;
    // There is no data until the query has succeeded. This differs from an empty array, which
    // means that the enterprise has no categories and shows the empty state.
    if (!categories) return null;
    const [first] = categories;
    if (!first) return this.renderEmpty(empty);
    // One category needs no tab bar, so its list fills the body directly.
    if (categories.length === 1) return this.#renderCategory(first);
    // The index can come from a link, so it is converted first and then checked against the
    // categories. With two categories, 1 selects the second; 9, -1 or 1.5 finds no category and
    // falls back to tab 0, as does a missing index.
    const initialTab = asNumber(this.props.currentIndex?.index) ?? 0;
    return (
      <TabPages renderTabBar={HeaderTabs} page={categories[initialTab] ? initialTab : 0} ahead={1}>
        {categories.map((category) => (
          <TabPage key={category.id} tabLabel={asString(category.name) ?? "-"}>
            {this.#renderCategory(category)}
          </TabPage>
        ))}
      </TabPages>
    );
  }
}

/**
 * Declared below the class that uses it, which works because `renderBody` reads it only when the
 * screen is rendered, after the module has been evaluated.
 */
const forInsurances = "INSURANCE_CUSTOMER_ACQUISITION";
