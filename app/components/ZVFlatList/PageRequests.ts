import type { Page } from "@/net/records/Page";
import type { ListReply } from "../paging/ListCall";
import { isSame, PagedCall, type PagedCallSource, type ListQuery } from "../paging/PagedCall";
import type { AnyPageList } from "./ZVFlatListProps";

export interface PageRows {
  data: unknown[];
  total: number;
  /** True until the first reply. With `refreshing={false}`, it is false from the start. */
  isWaiting: boolean;
}

const MOCK_DELAY_MS = 500;

/** Decides when a `ZVFlatList` requests data, and merges the replies. */
export class PageRequests implements PagedCallSource<ListReply, PageRows> {
  readonly call: PagedCall<ListReply, PageRows>;
  #list: AnyPageList;
  #isShown = false;

  constructor(list: AnyPageList) {
    this.#list = list;
    this.call = new PagedCall(this, { data: [], total: 0, isWaiting: list.refreshing !== false });
  }

  /** Must be called after each render with the current props. Starts a request if they require one. */
  update(list: AnyPageList): void {
    const before = this.#list;
    const queryBefore = this.currentQuery();
    this.#list = list;
    // A reply may render the owner again while `shouldRefresh` is still true. That must not start another request.
    const isNew = !before.shouldRefresh || !isSame(queryBefore, this.currentQuery());
    const mustRequest = this.#isShown ? list.shouldRefresh && isNew : list.enableOnLoad !== false;
    this.#isShown = true;
    if (mustRequest) this.start();
  }

  start = (): void => void this.call.refresh(this.#list.page ?? 0);

  refresh = async (): Promise<void> => {
    if (!this.call.getState().content.isWaiting) await this.call.refresh(0);
  };

  showRows(data: unknown[]): void {
    this.call.replace({ ...this.call.getState().content, data });
  }

  stop(): void {
    this.call.stop();
    this.#isShown = false;
  }

  currentQuery(): ListQuery | undefined {
    const { api, param, enableMock } = this.#list;
    if (enableMock) return { api: this.#mockCall, param: {} };
    return api && { api, param: { ...param } };
  }

  readonly #mockCall = async (): Promise<ListReply> => {
    await new Promise((resolve) => setTimeout(resolve, MOCK_DELAY_MS));
    const { data, total } = this.#list.mock ?? {};
    return { success: true, param: { content: data, totalElements: total } };
  };

  send({ api, param }: ListQuery, page: number): Promise<ListReply> {
    return this.call.send(api, { ...param, page, pageSize: this.#list.pageSize ?? 20 });
  }

  errorMessageOf = ({ msg = "" }: ListReply): string => msg;

  onLoad({ data }: PageRows): void {
    this.#list.onLoad?.(data);
  }

  merge({ success, param }: ListReply, page: number, shown: PageRows) {
    const { enableMock } = this.#list;
    if (!success) {
      this.call.replace({ ...this.call.getState().content, isWaiting: false });
      return undefined;
    }
    const { content = [], totalElements = 0, last = true } = (param ?? {}) as Page<unknown>;
    const isFirst = page === 0 && !enableMock;
    const data = isFirst ? content : [...shown.data, ...content];
    const merged = { data, total: totalElements, isWaiting: false };
    // All pages of `mock` are the same. `received` is empty, because a repeated page would otherwise end the list.
    if (enableMock) return { content: merged, received: [], hasMore: data.length < totalElements };
    return { content: merged, received: content, hasMore: !last };
  }
}
