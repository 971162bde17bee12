import type { Page } from "@/net/records/Page";
import type { ListCall, ListReply } from "../paging/ListCall";
import { PagedCall, type PagedCallSource, type ListQuery } from "../paging/PagedCall";
import type { RowSource } from "./ParallaxListProps";

/** Manages the rows of a `ParallaxList`, from `passData` or from the pages of a call. */
export class RowRequests<Call extends ListCall, Row> implements PagedCallSource<ListReply, readonly Row[]> {
  readonly call: PagedCall<ListReply, readonly Row[]>;
  #list: RowSource<Call, Row>;
  readonly emptyContent: readonly Row[] = [];
  #needsRequest = true;

  constructor(list: RowSource<Call, Row>) {
    this.#list = list;
    this.call = new PagedCall(this, list.passData ?? []);
  }

  /**
   * Must be called after each render with the current props. Loads the first page after the first render, and again
   * after `requestOnNextRender`.
   */
  update(list: RowSource<Call, Row>): void {
    const { passData } = this.#list;
    this.#list = list;
    if (list.passData && list.passData !== passData) this.call.replace(list.passData);
    if (!this.#needsRequest) return;
    this.#needsRequest = false;
    void this.call.refresh(list.pageNo ?? 0);
  }

  /** Loads the first page after the next render, because owners change the parameters and request new rows at the same time. */
  requestOnNextRender(): void {
    this.#needsRequest = true;
  }

  revalidate = (): void => void this.call.revalidate(this.#list.pageNo ?? 0);

  removeRows = (isRemoved: (row: Row) => boolean): void => {
    const left = this.call.getState().content.filter((row) => !isRemoved(row));
    this.call.replaceAfterDeletion(left, left.length === 0);
  };

  currentQuery(): ListQuery | undefined {
    const { api, param } = this.#list;
    return api && { api, param: { ...param } };
  }

  send({ api, param }: ListQuery, page: number): Promise<ListReply> {
    return this.call.send(api, { ...param, pageNo: page, pageSize: this.#list.pageSize ?? PAGE_SIZE, page });
  }

  errorMessageOf = ({ msg = "" }: ListReply): string => msg;

  merge(reply: ListReply, page: number, shown: readonly Row[]) {
    if (!reply.success) return undefined;
    const { api, formatData, pageNo = 0, pageSize = PAGE_SIZE } = this.#list;
    const received = rowsOf<never>(reply);
    const rows: Row[] = formatData && api ? formatData(received, api) : received;
    // The rows are also counted before `formatData`, which may remove some. Otherwise a full page could seem to be the last one.
    const hasMore = Math.max(rows.length, received.length) >= pageSize;
    return { content: page === pageNo ? rows : [...shown, ...rows], received, hasMore };
  }
}

const PAGE_SIZE = 20;

function rowsOf<Row>({ param, data }: ListReply): Row[] {
  const rows = (param as Page<Row> | null | undefined)?.content ?? data;
  return Array.isArray(rows) ? rows : [];
}
