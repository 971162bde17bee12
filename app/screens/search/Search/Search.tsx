import { createRef, type ReactNode } from "react";
import { api, enumType, image, screenName, track } from "@/common";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ListCall } from "@/components/paging/ListCall";
import type { NavigatorStyle } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import { Query } from "@/net/Query";
import type { SearchSection, SearchType } from "@/net/records/SearchSection";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Divider, FlatList, KeywordText, Screen, SEARCH_BAR_HEIGHT, SearchBar } from "@/uiKit";
import { resultCalls } from "../results/resultCalls";
import { type ResultLook, resultRows } from "../results/resultRows";
import type { ResultKind, Results } from "../results/Results";
import { resultTargets } from "../results/resultTargets";
import { SectionList } from "./SectionList";

export interface SearchParams {
  /** The kind of results to list with `singleSearch`. Defaults to services. */
  type?: SearchType;
  /** Lists only results of this `type`. */
  singleSearch?: boolean;
  /** Searches disclosures by the name of their product. */
  searchDisclosure?: boolean;
  /** True if a page of the main screen has opened the search with `pushModal`. 取消 then closes only this screen. */
  isComponent?: boolean;
  showBackItem?: boolean;
  /** The initial text of the field. */
  queryString?: string;
  /** Searches for `queryString` at once. */
  onSubmit?: boolean;
}

interface SearchState {
  /** The text of the field. */
  keyword: string;
  /** The keyword of the latest search. Undefined after the field has been cleared. */
  searched?: string;
}

const gap = <Divider height={14} backgroundColor="transparent" />;
const noResults = { source: image.blank.article, title: "暂无数据" };

/** Searches all kinds of content and shows the results in sections, or lists the results of one kind. */
export class Search extends Screen<SearchParams, SearchState> {
  static override navigatorStyle: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showHeader: false };

  readonly #list = createRef<FlatListHandle>();
  readonly #area = createRef<HTMLDivElement>();
  /** The keyword that `#sections` searches for. */
  #keyword = "";
  readonly #sections = new Query(() => this.#findAll(this.#keyword));

  constructor(props: Search["props"]) {
    super(props);
    const { queryString = "", onSubmit = false } = props;
    this.state = { ...this.state, keyword: queryString, searched: onSubmit ? queryString : undefined };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Renders new sections. A list of one kind updates itself.
    if (!this.#kind) this.onUnmount(this.#sections.subscribe(() => this.forceUpdate()));
  }

  /** Searches all kinds of content. Without a keyword, returns an empty list, or undefined if there hasn't been a search yet. */
  async #findAll(queryString: string): Promise<ApiResult<SearchSection[]>> {
    if (queryString) return api.searchAll({ type: this.#type, queryString });
    return { success: true, data: this.#sections.data && [] };
  }

  /** The only kind that the screen lists. Undefined if it shows all kinds. */
  get #kind(): ResultKind | undefined {
    const { singleSearch, searchDisclosure } = this.props;
    if (searchDisclosure) return "disclosure";
    return singleSearch ? this.#type : undefined;
  }

  get #type(): SearchType {
    return this.props.type ?? enumType.globalSearchType.service;
  }

  readonly onChangeText = (keyword: string): void => {
    this.setState({ keyword });
    if (!keyword) this.#clear();
  };

  /** Clears the results, and ignores a pending reply, so that they stay empty. */
  #clear(): void {
    this.setState({ searched: undefined });
    this.#keyword = "";
    void this.#sections.reload();
  }

  readonly onSubmit = (keyword: string): void => {
    if (!keyword) return;
    track.point({ config: { _name: "home_search" }, keyWords: keyword });
    this.setState({ searched: keyword });
    this.#list.current?.refresh();
    void this.#searchAll(keyword);
  };

  async #searchAll(keyword: string): Promise<void> {
    // If the search fails, the results of another keyword would be misleading.
    const load = keyword === this.#keyword ? this.#sections.reload : this.#sections.reloadOrClear;
    this.#keyword = keyword;
    // The list of one kind has its own loading view.
    const { data, error } = await (this.#kind ? load() : this.withLoadingView(load));
    if (this.#keyword !== keyword) return;
    if (!error) this.#area.current?.scrollTo({ top: 0 });
    else if (this.#kind || data) this.showErrorToast(error.msg);
  }

  /**
   * Closes a pushed search (`isComponent`), or the modal that contains the search and its lists. In a list that a pushed
   * search has opened, 取消 does nothing: only the back arrow closes the list.
   */
  readonly #cancel = (): void => {
    if (this.props.isComponent) this.back();
    else this.props.navigator?.dismissModal();
  };

  onGoToDetail<Kind extends ResultKind>(kind: Kind, result: Results[Kind]): void {
    this.openTarget(resultTargets[kind](result, this.signedIn));
  }

  #openAll({ type }: SearchSection): void {
    const { keyword } = this.state;
    this.pushModal(screenName.SEARCH_LIST, {
      type,
      singleSearch: true,
      showBackItem: true,
      queryString: keyword,
      onSubmit: keyword !== "",
    });
  }

  protected get look(): ResultLook {
    return { mark: (text) => this.markKeyword(text), cardsOn: this };
  }

  protected markKeyword(text = "", color?: string): ReactNode {
    return <KeywordText text={text} keyword={this.state.searched} color={color} />;
  }

  /** Draws nothing for an unknown kind, which a newer server may return. */
  #renderResult<Kind extends ResultKind>(kind: Kind, result: Results[Kind]): ReactNode {
    return Object.hasOwn(resultRows, kind) && resultRows[kind](result, this.look, () => this.onGoToDetail(kind, result));
  }

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyword}
        placeholder="请输入搜索内容"
        // Advisers who open a search want to type, unless it opens with results.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus={!this.props.onSubmit}
        onChangeText={this.onChangeText}
        onSubmit={this.onSubmit}
        onCancel={this.#cancel}
        onBack={this.props.showBackItem ? () => this.back() : undefined}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { searched } = this.state;
    const kind = this.#kind;
    if (kind && searched !== undefined) return this.#renderList(kind, searched);
    const { data, error } = this.#sections.getState();
    if (!kind && !data && error) return <FailureView msg={error.msg} onRetry={this.#sections.loadIfNeeded} />;
    if (kind || !data?.length) return this.renderIdle();
    return (
      <SectionList
        ref={this.#area}
        sections={data}
        renderItem={({ type }, item) => this.#renderResult(type, item)}
        onOpenAll={(section) => this.#openAll(section)}
      />
    );
  }

  /** Renders the page before a search, and if nothing was found. */
  protected renderIdle(): ReactNode {
    return this.#sections.data && this.renderEmpty(noResults);
  }

  #renderList(kind: ResultKind, keyword: string): ReactNode {
    return (
      <FlatList<ListCall, Results[ResultKind]>
        ref={this.#list}
        {...resultCalls[kind](keyword, this.signedIn.user.entId)}
        renderItem={({ item }) => this.#renderResult(kind, item)}
        isSearch
        scrollToTop
        empty={noResults}
        renderHeader={() => gap}
      />
    );
  }
}
