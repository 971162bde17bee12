import { feedActions } from "@/cards/feed/feedActions";
import { all, type FeedCategory, loadFeedCategories } from "@/cards/feed/feedCategories";
import { FeedEntry } from "@/cards/feed/FeedEntry";
import { feedHost } from "@/cards/feed/FeedHost";
import { api, global, image, listOf, screenName, textOf, theme, track } from "@/common";
import { webAddress } from "@/common/webAddress";
import { answerOf } from "@/net/answerOf";
import type { FeedBanner, FeedItem } from "@/net/records/FeedItem";
import type { Page } from "@/net/records/Page";
import { CategoryTabs, FlatList, Screen, TabPage, TabPages } from "@/uiKit";
import { MomentsBanners } from "./MomentsBanners";

interface State {
  categories: readonly FeedCategory[];
  banners?: readonly FeedBanner[];
}

const MOST_BANNERS = 3;

/** The day's ready-made posts, a tab for each category. One tap forwards an entry. */
export class TodaysMoments extends Screen<{}, State> {
  static override readonly frame = { scrollEnabled: false };

  /** The open tab, for the events. */
  #selected = 0;
  readonly #host = feedHost(this);
  readonly #actions = feedActions(this.#host, (record, suffix) => {
    const place = { categoryList: this.state.categories, selectedCategoryIndex: this.#selected };
    track.point({ config: { _name: "Feed" }, ...place, ...record }, suffix);
  });

  constructor(props: TodaysMoments["props"]) {
    super(props);
    this.state = { ...this.state, categories: [all] };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.#loadMissing((msg) => this.showToast(msg || global.NTB_SERVER_ERROR));
  }

  /** Asks for what stands beside the entries, as far as it hasn't come. These can be read meanwhile, so no loading view lies over them. */
  #loadMissing(onRefusal: (msg?: string) => void = () => {}): void {
    for (const load of this.#missing) {
      this.#missing.delete(load);
      void load().then(({ success, msg }) => {
        if (success) return;
        this.#missing.add(load);
        onRefusal(msg);
      });
    }
  }

  readonly #loadCategories = async () => {
    const reply = await loadFeedCategories();
    if (reply.data) this.setState({ categories: reply.data });
    return reply;
  };

  readonly #loadBanners = async () => {
    const reply = answerOf(await api.getFeedBannerList({ page: 0, pageSize: MOST_BANNERS }));
    this.setState({ banners: listOf(reply.data?.content).slice(0, MOST_BANNERS) });
    return reply;
  };

  readonly #missing = new Set([this.#loadCategories, this.#loadBanners]);

  readonly #followBanner = ({ promotionForm, href }: FeedBanner): void => {
    const uri = promotionForm === "HREF" && webAddress(href);
    if (uri) this.pushModal(screenName.H5SCREEN, { source: { uri } });
  };

  /** Above rows alone: a tab without entries says just that. */
  readonly #renderBanners = (page: unknown) => page != null && <MomentsBanners banners={this.state.banners} onPress={this.#followBanner} />;

  readonly #renderEntry = ({ item, index }: { item: FeedItem; index: number }) =>
    item && <FeedEntry key={item.id} item={item} isFirst={index === 0} context={this.#host.context} actions={this.#actions} />;

  override renderBody() {
    return (
      <TabPages renderTabBar={CategoryTabs} ahead={1} onChangeTab={({ i }) => void (this.#selected = i)}>
        {this.state.categories.map(({ id, name }, index) => (
          <TabPage key={id ?? "all"} tabLabel={textOf(name)?.trim() || `tab_${index}`}>
            <FlatList
              leads
              api={api.getV2ContentList}
              param={id === undefined ? {} : { categoryId: id }}
              formatData={entriesOf}
              onLoad={(entries) => entries && this.#loadMissing()}
              renderHeader={this.#renderBanners}
              renderItem={this.#renderEntry}
              style={{ background: theme.color.sub }}
              empty={{ source: image.icon.empty, title: "暂无数据" }}
            />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}

const entriesOf = (page: Page<FeedItem> | undefined) => page?.content;
