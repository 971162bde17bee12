import type { CSSProperties, ReactNode, Ref, UIEventHandler } from "react";
import type { ListCall, ListParam, PageRowOf } from "../paging/ListCall";

interface Rows<Row> {
  data: Row[];
  /** The number of rows in all pages. */
  total: number;
}

/** The row type is inferred from the call, whose replies must contain a `Page`. */
export interface ZVFlatListProps<Call extends ListCall, Row = PageRowOf<Call>> {
  ref?: Ref<ZVFlatListHandle<NoInfer<Row>>>;
  api?: Call;
  /** The number of the page with which the list begins. Pulling down always begins with page 0. */
  page?: number;
  pageSize?: number;
  /** If false, no loading view shows before the first reply. */
  refreshing?: boolean;
  /** If false, nothing is requested when the list is first shown. */
  enableOnLoad?: boolean;
  canPullRefresh?: boolean;
  /** Reloads the list when this becomes true, and while it is true whenever `param` changes. */
  shouldRefresh?: boolean;
  /** For development: shows the rows of `mock` instead of calling the server. */
  enableMock?: boolean;
  mock?: Rows<Row>;
  /** Called with all rows loaded so far. */
  onLoad?(rows: NoInfer<Row>[]): void;
  renderItem(item: NoInfer<Row>, index: number): ReactNode;
  renderHeader?(rows: Rows<NoInfer<Row>>): ReactNode;
  renderFooter?(): ReactNode;
  renderSeparator?(): ReactNode;
  /** Shows if there are no rows. The list stays blank unless both `source` and `title` are set. */
  empty?: { source?: string; title?: string; header?: { visible?: boolean } };
  loadingStyle?: CSSProperties;
  numColumns?: number;
  inverted?: boolean;
  onScroll?: UIEventHandler;
}

export type AnyPageList = ZVFlatListProps<ListCall, unknown> & ListParam<ListCall>;

/** The default type is enough for refreshing. `Row` is only needed for reading or replacing the rows. */
export interface ZVFlatListHandle<Row = never> {
  getAllData(): Row[];
  /** Shows the given rows without a request. Without rows, loads the list again from the first page. */
  refresh(rows?: Row[]): void;
  scrollToOffset(params: { offset: number; animated?: boolean }): void;
  handleRefresh(): void;
  handleLoadMore(): void;
  startRequst(): void;
}
