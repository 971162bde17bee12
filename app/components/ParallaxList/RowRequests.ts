import type { Page } from "@/net/records/Page";
import type { ListCall, ListReply } from "../paging/ListCall";
import { haveMoved, isSamePage } from "../paging/movedRows";
import { PagedCall, type PagedCallSource, type ListQuery } from "../paging/PagedCall";
import type { RowSource } from "./ParallaxListProps";

/** The rows of a list, whether its owner hands them over or a call brings them page by page. */
export class RowRequests<Call extends ListCall, Row> implements PagedCallSource<ListReply, readonly Row[]> {
  readonly call: PagedCall<ListReply, readonly Row[]>;
  #list: RowSource<Call, Row>;
  readonly emptyContent: readonly Row[] = [];
  #isAsked = true;

  constructor(list: RowSource<Call, Row>) {
    this.#list = list;
    this.call = new PagedCall(this, list.passData ?? []);
  }

  /** Takes the inputs of each drawing, and asks the server if somebody has called for it. */
  take(list: RowSource<Call, Row>): void {
    const { passData } = this.#list;
    this.#list = list;
    if (list.passData && list.passData !== passData) this.call.replace(list.passData);
    if (!this.#isAsked) return;
    this.#isAsked = false;
    void this.call.refresh(list.pageNo ?? 0);
  }

  /** With the inputs of that drawing: an owner changes the parameters and asks for new rows in one go. */
  requestOnNextRender(): void {
    this.#isAsked = true;
  }

  renew = (): void => void this.call.renew(this.#list.pageNo ?? 0);

  removeRows = (isRemoved: (row: Row) => boolean): void => {
    const { content, hasMore, activity } = this.call.getState();
    const left = content.filter((row) => !isRemoved(row));
    this.call.replace(left);
    if (left.length === 0 && hasMore) void this.call.refresh(this.#list.pageNo ?? 0);
    // The rows of later pages have moved up, and a running request may still return the removed ones.
    else if (hasMore || activity !== "idle") this.call.reload();
  };

  currentQuery(): ListQuery | undefined {
    const { api, param } = this.#list;
    return api && { api, param: { ...param } };
  }

  send({ api, param }: ListQuery, page: number): Promise<ListReply> {
    return this.call.send(api, { ...param, pageNo: page, pageSize: this.#list.pageSize ?? PAGE_SIZE, page });
  }

  errorMessageOf = ({ msg = "" }: ListReply): string => msg;

  merge(reply: ListReply, page: number, held: readonly Row[]) {
    if (!reply.success) return undefined;
    const { api, formatData, pageNo = 0, pageSize = PAGE_SIZE } = this.#list;
    const sent = rowsOf<never>(reply);
    const rows: Row[] = formatData && api ? formatData(sent, api) : sent;
    // Counts the rows that `formatData` has left out, too, or a full page would be taken for the last one.
    const hasMore = Math.max(rows.length, sent.length) >= pageSize;
    if (page === pageNo) return { content: rows, hasMore };
    if (this.call.getState().activity === "loadingMore" && haveMoved(rows, held)) queueMicrotask(() => this.call.reload());
    if (isSamePage(rows, held, pageSize)) return { content: held, hasMore: false };
    return { content: [...held, ...rows], hasMore };
  }
}

const PAGE_SIZE = 20;

function rowsOf<Row>({ param, data }: ListReply): Row[] {
  const rows = (param as Page<Row> | null | undefined)?.content ?? data;
  return Array.isArray(rows) ? rows : [];
}
