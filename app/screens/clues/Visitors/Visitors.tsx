import { createRef } from "react";
import { api, image, screenName, asNumber } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { visitorTarget } from "@/links/visitorTarget";
import { Query } from "@/net/Query";
import type { Visitor } from "@/net/records/Visitor";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { countUnseen, newToday, saveSeenNewVisitors } from "@/storage/seenNewVisitors";
import { FlatList, Grid, MenuArea, MenuBar, OrderMenu, Screen } from "@/uiKit";
import { SearchEntry } from "../parts/SearchEntry";
import { totalIn } from "../parts/totalIn";
import { VisitorRow } from "../parts/VisitorRow";
import { type VisitorOrder, visitorOrders } from "./visitorOrders";
import styles from "./Visitors.module.css";

interface VisitorsState {
  order: VisitorOrder;
  isMenuOpen: boolean;
  /** The number of all visitors. Undefined until the list has loaded. */
  total?: number;
  /** The number of today's new visitors whom the adviser hasn't seen yet. */
  unseen: number;
}

/** Lists everybody who has opened one of the adviser's shares. */
export class Visitors extends Screen<{}, VisitorsState> {
  static override readonly screenOptions: ScreenOptions = { title: "营销线索", scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();
  readonly #today = new Query(() => api.getTodayNew({ page: 0, pageSize: 50 }));
  #newVisitors = newToday(0);
  /** Whether the adviser has opened the list of new visitors before they were counted. They are then marked as seen after the count. */
  #hasSeenUncounted = false;

  constructor(props: Visitors["props"]) {
    super(props);
    this.state = { ...this.state, order: visitorOrders[0], isMenuOpen: false, unseen: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // If the request fails, no error is shown, and the badge is missing.
    this.onUnmount(this.#today.subscribe(() => void this.#countNewVisitors()));
  }

  async #countNewVisitors(): Promise<void> {
    const { data } = this.#today;
    if (!data) return;
    this.#newVisitors = newToday(asNumber(data.totalElements) ?? 0);
    const unseen = await countUnseen(this.#newVisitors);
    this.setState({ unseen }, () => this.#hasSeenUncounted && this.#markSeen());
  }

  #markSeen(): void {
    this.#hasSeenUncounted = false;
    if (this.state.unseen === 0) return;
    void saveSeenNewVisitors(this.#newVisitors);
    this.setState({ unseen: 0 });
  }

  // The search and the buttons above the list.

  readonly #search = () => this.showModal(screenName.LEADS_TRACK_LIST_SEARCH, { searchType: "TRACK_LIST" });

  get #entrances() {
    const { analysis, newAdd, customer } = image.marketing;
    return [
      { title: "营销分析", image: analysis, open: () => this.pushModal(screenName.LEADS_MARKETING_CLUE_ANALYSIS) },
      { title: "今日新增", image: newAdd, unReadNum: this.state.unseen, open: () => this.#openNewVisitors() },
      { title: "已转化客户", image: customer, open: () => this.pushModal(screenName.LEADS_MARKETING_CLUE_INVESTOR) },
    ];
  }

  #openNewVisitors(): void {
    this.#markSeen();
    this.#hasSeenUncounted = !this.#today.data;
    this.pushModal(screenName.LEADS_TRACK_INCREASE);
  }

  // The list and its sort order.

  readonly #toggleMenu = () => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));

  readonly #closeMenu = () => this.setState({ isMenuOpen: false });

  readonly #sort = (order: VisitorOrder) => {
    this.setState({ order, isMenuOpen: false });
    this.#list.current?.refresh();
  };

  readonly #open = (visitor: Visitor) => this.openTarget(visitorTarget(visitor));

  override renderBody() {
    const { order, isMenuOpen, total } = this.state;
    const menu = <OrderMenu options={visitorOrders} current={order} onChoose={this.#sort} onDismiss={this.#closeMenu} />;
    return (
      <>
        <div className={styles.head}>
          <SearchEntry onPress={this.#search} />
          <Grid data={this.#entrances} count={3} itemHeight={90} onItemPress={({ open }) => open()} />
          {/* While the menu is open, a tap above it only closes the menu. */}
          {isMenuOpen && <div className={styles.cover} onClick={this.#closeMenu} aria-hidden />}
        </div>
        <MenuBar
          menus={[{ key: "order", name: order.text }]}
          openMenu={isMenuOpen ? "order" : undefined}
          onToggle={this.#toggleMenu}
          height={45}
          note={
            <>
              共<b className={styles.total}>{total ?? "-"}</b>人
            </>
          }
        />
        <MenuArea menu={isMenuOpen && menu}>
          <FlatList
            ref={this.#list}
            leads
            api={api.getInvestorList}
            param={{ sortBy: order.sortBy }}
            endLoading={(reply) => this.setState({ total: totalIn(reply) ?? total })}
            isSearch
            scrollToTop
            renderItem={({ item }) => <VisitorRow visitor={item} onPress={this.#open} />}
            empty={{ source: image.marketing.empty, title: "暂无新线索" }}
          />
        </MenuArea>
      </>
    );
  }
}
