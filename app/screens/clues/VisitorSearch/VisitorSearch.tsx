import { createRef } from "react";
import { api, image, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { visitorTarget } from "@/links/visitorTarget";
import type { NavigatorStyle } from "@/navigation/Navigator";
import type { Visitor } from "@/net/records/Visitor";
import { FlatList, Screen, SEARCH_BAR_HEIGHT, SearchBar } from "@/uiKit";
import { NewVisitorRow } from "../parts/NewVisitorRow";
import { VisitorRow } from "../parts/VisitorRow";

export interface VisitorSearchParams {
  /** Among all visitors, or among today's new ones. */
  searchType: "TRACK_LIST" | "TRACK_INCREASE";
}

interface VisitorSearchState {
  keyWord: string;
  /** What was searched for last; nothing at first. */
  searched?: string;
}

/** Finds visitors by their nickname. */
export class VisitorSearch extends Screen<VisitorSearchParams, VisitorSearchState> {
  static override navigatorStyle: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: VisitorSearch["props"]) {
    super(props);
    this.state = { ...this.state, keyWord: "" };
    this.inital({ scrollEnabled: false, showHeader: false });
  }

  get #isAmongAll(): boolean {
    return this.props.searchType === "TRACK_LIST";
  }

  /** Without a name the server lists them all. */
  readonly #search = (searched: string) => {
    this.setState({ searched });
    this.#list.current?.refresh();
  };

  readonly #openVisitor = (visitor: Visitor) => this.follow(visitorTarget(visitor));

  readonly #openPath = (item: Visitor) => this.pushModal(screenName.LEADS_TRACK_INCREASE_DETAIL, { item });

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyWord}
        placeholder="搜索全部联系人"
        // Whoever opens a search wants to type.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
        onChangeText={(keyWord) => this.setState({ keyWord })}
        onSubmit={this.#search}
        onCancel={() => this.back()}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { searched } = this.state;
    if (searched === undefined) return null;
    return (
      <FlatList
        ref={this.#list}
        leads
        api={this.#isAmongAll ? api.getInvestorList : api.getTodayNew}
        param={{ wechatName: searched }}
        isSearch
        scrollToTop
        renderItem={({ item }) => this.#renderRow(item)}
        empty={{ source: image.marketing.empty, title: "暂无搜索结果" }}
      />
    );
  }

  #renderRow(visitor: Visitor) {
    if (this.#isAmongAll) return <VisitorRow visitor={visitor} isFound onPress={this.#openVisitor} />;
    return <NewVisitorRow visitor={visitor} isFound onOpenVisitor={this.#openVisitor} onOpenPath={this.#openPath} />;
  }
}
