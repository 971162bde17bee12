/*
 * Searches visitors by nickname, either among all of them or among today's new ones. The base
 * class handles the search field and calls renderFound with the name, which becomes the parameter
 * of a paged list. The searchType decides both the server call and the kind of row.
 */
import { api, image, screenName } from "@/common";
import { visitorTarget } from "@/links/visitorTarget";
import type { Visitor } from "@/net/records/Visitor";
import { FlatList, SearchScreen } from "@/uiKit";
import { NewVisitorRow } from "../parts/NewVisitorRow";
import { VisitorRow } from "../parts/VisitorRow";

export interface VisitorSearchParams {
  /** "TRACK_LIST" searches all visitors, "TRACK_INCREASE" only today's new ones. */
  searchType: "TRACK_LIST" | "TRACK_INCREASE";
}

/** Finds visitors by their nickname. */
export class VisitorSearch extends SearchScreen<VisitorSearchParams> {
  protected override readonly placeholder = "搜索全部联系人";

  /**
   * Read for the api and again for the rows. Both have to follow the same answer, as each kind of
   * row belongs to the records of one call.
   */
  get #isAmongAll(): boolean {
    return this.props.searchType === "TRACK_LIST";
  }

  /**
   * Arrow functions in fields keep their this when the rows call them.
   */
  readonly #openVisitor = (visitor: Visitor) => this.openTarget(visitorTarget(visitor));

  readonly #openPath = (item: Visitor) => this.pushModal(screenName.LEADS_TRACK_INCREASE_DETAIL, { item });

  protected override renderFound(wechatName: string) {
    return (
      <FlatList
        ref={this.list}
        leads
        api={this.#isAmongAll ? api.getInvestorList : api.getTodayNew}
        param={{ wechatName }}
        isSearch
        scrollToTop
        renderItem={({ item }) => this.#renderRow(item)}
        empty={{ source: image.marketing.empty, title: "暂无搜索结果" }}
      />
    );
  }

  /**
   * A row among all visitors has one action, to open the visitor. A new visitor's row has a second
   * one, which opens their path.
   */
  #renderRow(visitor: Visitor) {
    if (this.#isAmongAll) return <VisitorRow visitor={visitor} isSearchResult onPress={this.#openVisitor} />;
    return <NewVisitorRow visitor={visitor} isSearchResult onOpenVisitor={this.#openVisitor} onOpenPath={this.#openPath} />;
  }
}
