import { userStorage } from "@/storage/userStorage";
import type { ListReply } from "../paging/ListCall";
import { PagedCall, type PagedCallSource, type ListQuery } from "../paging/PagedCall";
import type { AnyList } from "./FlatListProps";
import { firstPage, isSuccess, type ListRows, mergePage, pageQuery, payloadOf, errorTextOf, withoutRows } from "./listRows";

export interface ListContent extends ListRows {
  /**
   * Both are counters. A change of `replies` renders a list with `update={false}`, a change of `refreshes` scrolls one with
   * `scrollToTop`.
   */
  replies: number;
  refreshes: number;
}

/** Loads the pages of a list, and holds its state. */
export class ListRequests implements PagedCallSource<ListReply | null, ListContent> {
  readonly isLocal: boolean;
  readonly #call: PagedCall<ListReply | null, ListContent>;
  #list: AnyList;
  #needsRefresh = true;
  #sent = 0;

  constructor(list: AnyList) {
    const { mock = false, data = [] } = list;
    const empty = mock && list.data?.length === 0;
    this.isLocal = mock;
    this.#list = list;
    this.#call = new PagedCall(this, { data, merged: [], payload: null, empty, replies: 0, refreshes: 0 });
  }

  getState = () => this.#call.getState();
  subscribe = (listener: () => void) => this.#call.subscribe(listener);

  get emptyContent(): ListContent | undefined {
    return this.#list.isSearch ? { ...this.getState().content, data: [], merged: [], payload: null, empty: false } : undefined;
  }

  /**
   * Called with the properties after every render. Loads the list after the first render, after a change of `api`, and
   * after `requestOnNextRender`.
   */
  update(list: AnyList): void {
    const before = this.#list;
    this.#list = list;
    if (list.data !== before.data) this.#setData(list.data ?? []);
    if (!this.#needsRefresh && list.api === before.api) return;
    this.#needsRefresh = false;
    void this.refresh();
  }

  /** Refreshes the list after the next render, because screens often change `param` at the same time. */
  requestOnNextRender(): void {
    this.#needsRefresh = true;
  }

  #setData(data: unknown[]): void {
    const { content } = this.getState();
    this.#call.replace({ ...content, data, empty: data.length === 0 && (this.isLocal || content.empty) });
  }

  showRows(data: unknown[]): void {
    this.#call.replace({ ...this.getState().content, data, empty: data.length === 0 });
  }

  removeRows = (isRemoved: (row: unknown) => boolean): void => {
    const { content, hasMore } = this.getState();
    const left = withoutRows(this.#list, content, isRemoved);
    // The list isn't empty if the server has further rows.
    const empty = left.empty && !hasMore;
    this.#call.replaceAfterDeletion({ ...left, empty, replies: content.replies + 1 }, left.empty);
    this.onLoad(left);
  };

  refresh = async (): Promise<void> => {
    if (!this.isLocal) await this.#call.refresh(this.#firstPage());
  };

  revalidate = (): void => {
    if (!this.isLocal) void this.#call.revalidate(this.#firstPage());
  };

  #firstPage = () => this.#list.customPageNo || firstPage(this.#list);

  loadMore = async (): Promise<void> => {
    if (!this.isLocal) await this.#call.loadMore();
  };

  /** Called when the list unmounts. If it is mounted again, it loads again. */
  stop(): void {
    this.#call.stop();
    this.#needsRefresh = true;
  }

  currentQuery(): ListQuery | undefined {
    const { api, param } = this.#list;
    return api ? { api, param: { ...param } } : undefined;
  }

  async send({ api, param }: ListQuery, page: number): Promise<ListReply | null> {
    const query = pageQuery(this.#list, page, await userStorage.getUserToken(), param);
    if (this.#list.condition?.(query) === false) return null;
    this.#list.beginLoading?.();
    const requestNumber = ++this.#sent;
    const reply = await this.#call.send(api, query);
    // If a newer request is running, its reply will end the loading.
    if (requestNumber === this.#sent) this.#list.endLoading?.(reply);
    return reply;
  }

  errorMessageOf(reply: ListReply | null): string | undefined {
    return reply ? (errorTextOf(this.#list, reply) ?? "") : undefined;
  }

  onLoad({ merged }: ListContent): void {
    if (this.#list.column !== 2) this.#list.onLoad?.(merged);
  }

  merge(reply: ListReply | null, page: number, held: ListContent) {
    const list = this.#list;
    if (!reply || !list.api || !isSuccess(list, reply)) {
      list.onLoad?.();
      return undefined;
    }
    const { activity, content: shown } = this.getState();
    const known = activity === "revalidating" ? shown.merged : [];
    const merged = mergePage(list, list.api, payloadOf(list, reply), page, held, known);
    const refreshes = held.refreshes + (activity === "refreshing" ? 1 : 0);
    return { ...merged, content: { ...merged.content, replies: held.replies + 1, refreshes } };
  }
}
