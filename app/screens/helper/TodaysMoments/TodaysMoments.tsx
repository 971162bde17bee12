/*
 * Shows a tab of all entries and one for each category, each with its own list and the same
 * banners on top. Categories and banners are loaded once for the whole screen, while each list
 * fetches its own entries. `#host` connects the shared feed code to this screen, and `#actions`
 * handles presses on entries and reports them together with the current tabs and the open one.
 * Failed categories or banners don't keep the entries from showing.
 */
import { feedActions } from "@/cards/feed/feedActions";
import { all, type FeedCategory, loadFeedCategories } from "@/cards/feed/feedCategories";
import { FeedEntry } from "@/cards/feed/FeedEntry";
import { feedHost } from "@/cards/feed/FeedHost";
import { api, asArray, screenName, theme, track, asString } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { FeedBanner, FeedItem } from "@/net/records/FeedItem";
import type { Page } from "@/net/records/Page";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { CategoryTabs, FlatList, Screen, TabPage, TabPages } from "@/uiKit";
import { MomentsBanners } from "./MomentsBanners";

/**
 * Limits both the request and the display, so a longer answer is cut off as well.
 */
const MAX_BANNERS = 3;

/** The day's ready-made posts, with a tab for each category. Advisers share a post with one tap. */
export class TodaysMoments extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #categories = this.query(loadFeedCategories);
  readonly #banners = this.query(() => api.getFeedBannerList({ page: 0, pageSize: MAX_BANNERS }));
  /** The index of the open tab, which is sent with the usage data. */
  #selected = 0;
  readonly #host = feedHost(this);
  /**
   * Must stay below `#host`, because fields are initialized in order. The callback reads the tabs
   * and the selection only when something is reported, so it sends their current values.
   */
  readonly #actions = feedActions(this.#host, (record, suffix) => {
    const place = { categoryList: this.#tabs, selectedCategoryIndex: this.#selected };
    track.point({ config: { _name: "Feed" }, ...place, ...record }, suffix);
  });

  get #tabs(): readonly FeedCategory[] {
    // Falls back to the single tab `all` while the categories are loading and after they have
    // failed.
    return this.#categories.data ?? [all];
  }

  readonly #openBanner = ({ promotionForm, href }: FeedBanner): void => {
    // Gives false for other forms and nothing usable for an address that isn't a web address. Such
    // a banner stays visible, but a press on it does nothing.
    const uri = promotionForm === "HREF" && asWebAddress(href);
    if (uri) this.pushModal(screenName.H5SCREEN, { source: { uri } });
  };

  /** Renders the banners above the posts of a tab. A tab without posts has no banners. */
  readonly #renderBanners = (page: unknown) => {
    const { data, isPending } = this.#banners.getState();
    // Undefined keeps the banners' place free while they load. An empty list, as after a failed
    // request, gives up the place.
    const banners = isPending ? undefined : asArray(data?.content).slice(0, MAX_BANNERS);
    return page != null && <MomentsBanners banners={banners} onPress={this.#openBanner} />;
  };

  readonly #renderEntry = ({ item, index }: { item: FeedItem; index: number }) =>
    item && <FeedEntry key={item.id} item={item} isFirst={index === 0} context={this.#host.context} actions={this.#actions} />;

  /**
   * `#selected` is a plain field rather than state, so changing the tab doesn't render the screen
   * again. The tab `all` has no id, so it gets the key "all" and sends no `categoryId`. A category
   * with a blank name is labelled by its position, such as `tab_1` for the first one after `all`.
   */
  override renderBody() {
    return (
      <TabPages renderTabBar={CategoryTabs} ahead={1} onChangeTab={({ i }) => void (this.#selected = i)}>
        {this.#tabs.map(({ id, name }, index) => (
          <TabPage key={id ?? "all"} tabLabel={asString(name)?.trim() || `tab_${index}`}>
            <FlatList
              leads
              api={api.getV2ContentList}
              param={id === undefined ? {} : { categoryId: id }}
              formatData={entriesOf}
              renderHeader={this.#renderBanners}
              renderItem={this.#renderEntry}
              style={{ background: theme.color.sub }}
              empty={{ title: "暂无数据" }}
            />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}

/**
 * Can stand below the class because it is read only at rendering, when the module has finished
 * loading. Being outside the class, it is also the same function at each render.
 */
const entriesOf = (page: Page<FeedItem> | undefined) => page?.content;
