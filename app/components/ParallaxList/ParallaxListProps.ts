import type { CSSProperties, ReactNode, Ref } from "react";
import type { EmptyContent } from "../EmptyView/EmptyView";
import type { ListCall, ListParam, PageRowOf, ReplyOf } from "../paging/ListCall";
import type { TabPageProps } from "../TabPages/TabPage";

interface Source<Call extends ListCall, Row> {
  /** The server call. */
  api?: Call;
  /** What the first page is counted as. */
  pageNo?: 0 | 1;
  pageSize?: number;
  /** Rows from the owner, in place of a call. */
  passData?: readonly Row[];
  formatData?: (rows: PageRowOf<Call>[], api: Call) => Row[];
}

/**
 * The first page's number: 0 for the marketing service, 1 for the others. With the wrong one, which would load a page twice,
 * the list doesn't compile. Nor does it with a call of the insurance service, whose replies it can't read.
 */
export type PageNumbers<Call extends ListCall> = ListCall extends Call
  ? { pageNo?: 0 | 1 }
  : "param" extends keyof ReplyOf<Call>
    ? { pageNo?: 0 }
    : "statusCode" extends keyof ReplyOf<Call>
      ? { api?: never }
      : { pageNo: 1 };

export type RowSource<Call extends ListCall, Row> = Source<Call, Row> & ListParam<NoInfer<Call>>;

/** The type of the rows comes from `formatData`, from `passData` or from the call itself, so that `renderItem` knows its row. */
export interface ParallaxListProps<Call extends ListCall, Row> extends Source<Call, Row>, TabPageProps {
  ref?: Ref<ParallaxListHandle<NoInfer<Row>>>;
  renderItem?: (row: NoInfer<Row>, index: number, rows: readonly NoInfer<Row>[]) => ReactNode;
  /** False: nothing offers or shows further pages below the rows. */
  loadMore?: boolean;
  /** What stands in the place of missing rows; nothing where it is missing. */
  empty?: EmptyContent;
  emptyTextStyle?: CSSProperties;
  containerStyle?: CSSProperties;
  footerContainerStyle?: CSSProperties;
  renderFooterLoading?: () => ReactNode;
  renderFooterLoadMore?: () => ReactNode;
  /** Told all rows so far, whenever they have changed. */
  onLoad?: (rows: readonly NoInfer<Row>[]) => void;
  /** Told how large the list is, whenever that changes. */
  onLayout?: (size: { width: number; height: number }) => void;
  /** Of what stands above the tabs. The tab view hands it over. */
  headerHeight?: number;
}

/** `Row` is only needed to pass rows to the list or to remove some. */
export interface ParallaxListHandle<Row = never> {
  /** The three do the same: they start again from the first page, with the inputs of the next drawing. */
  refresh(): void;
  newFetch(): void;
  fetch(): void;
  /** Brings all rows anew that show, which stay until then, so that nobody loses their place. */
  renew(): void;
  /** Removes rows that have been deleted on the server, before the list reloads. */
  removeRows(isRemoved: (row: Row) => boolean): void;
  handleLoadMore(): void;
  /** Appends the rows without asking; without any, the same as `handleLoadMore`. */
  loadMore(rows?: readonly Row[]): void;
  isEmpty(): boolean;
  /** So much more of what stands above the tabs has scrolled away: the empty view grows into the place. */
  scrollEmptyView(distance: number): void;
}
