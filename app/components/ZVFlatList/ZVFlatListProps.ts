import type { CSSProperties, ReactNode, Ref, UIEventHandler } from "react";
import type { ListCall, ListParam, PageRowOf } from "../paging/ListCall";

interface Rows<Row> {
  data: Row[];
  /** In all pages. */
  total: number;
}

/** The type of the rows comes from the call, whose replies carry page records. */
export interface ZVFlatListProps<Call extends ListCall, Row = PageRowOf<Call>> {
  ref?: Ref<ZVFlatListHandle<NoInfer<Row>>>;
  api?: Call;
  /** Where the list starts when it is first shown. A pull always asks for page 0. */
  page?: number;
  pageSize?: number;
  /** False: without the loading box before the first reply. */
  refreshing?: boolean;
  /** False: nothing is requested when the list is first shown. */
  enableOnLoad?: boolean;
  canPullRefresh?: boolean;
  /** Asks again once it is set, and while it is set whenever `param` changes. */
  shouldRefresh?: boolean;
  /** For development: `mock` answers in place of the server. */
  enableMock?: boolean;
  mock?: Rows<Row>;
  /** Told all rows so far. */
  onLoad?(rows: NoInfer<Row>[]): void;
  renderItem(item: NoInfer<Row>, index: number): ReactNode;
  renderHeader?(rows: Rows<NoInfer<Row>>): ReactNode;
  renderFooter?(): ReactNode;
  renderSeparator?(): ReactNode;
  /** Blank without a picture and a title. */
  empty?: { source?: string; title?: string; header?: { visible?: boolean } };
  loadingStyle?: CSSProperties;
  numColumns?: number;
  inverted?: boolean;
  onScroll?: UIEventHandler;
}

export type AnyPageList = ZVFlatListProps<ListCall, unknown> & ListParam<ListCall>;

/** `createRef<ZVFlatListHandle>()` serves who only refreshes; who reads or hands over rows names their type. */
export interface ZVFlatListHandle<Row = never> {
  getAllData(): Row[];
  /** With rows, shows them without asking; without, starts again from the first page. */
  refresh(rows?: Row[]): void;
  scrollToOffset(params: { offset: number; animated?: boolean }): void;
  handleRefresh(): void;
  handleLoadMore(): void;
  startRequst(): void;
}
