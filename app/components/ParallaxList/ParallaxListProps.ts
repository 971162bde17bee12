import type { CSSProperties, ReactNode, Ref } from "react";
import type { EmptyContent } from "../EmptyView/EmptyView";
import type { ListCall, ListParam, PageRowOf, ReplyOf } from "../paging/ListCall";
import type { TabPageProps } from "../TabPages/TabPage";

interface Source<Call extends ListCall, Row> {
  api?: Call;
  /** The number of the first page. By default 0. */
  pageNo?: 0 | 1;
  pageSize?: number;
  /** Rows to show instead of those of a call. */
  passData?: readonly Row[];
  formatData?: (rows: PageRowOf<Call>[], api: Call) => Row[];
}

/**
 * The type of `pageNo`: 0 for the marketing service, 1 for the others. The wrong number would load a page twice, so it
 * doesn't compile. Calls of the insurance service don't compile either, because the list can't read their replies.
 */
export type PageNumbers<Call extends ListCall> = ListCall extends Call
  ? { pageNo?: 0 | 1 }
  : "param" extends keyof ReplyOf<Call>
    ? { pageNo?: 0 }
    : "statusCode" extends keyof ReplyOf<Call>
      ? { api?: never }
      : { pageNo: 1 };

export type RowSource<Call extends ListCall, Row> = Source<Call, Row> & ListParam<NoInfer<Call>>;

/** The row type of `renderItem` is inferred from `formatData`, `passData` or the call. */
export interface ParallaxListProps<Call extends ListCall, Row> extends Source<Call, Row>, TabPageProps {
  ref?: Ref<ParallaxListHandle<NoInfer<Row>>>;
  renderItem?: (row: NoInfer<Row>, index: number, rows: readonly NoInfer<Row>[]) => ReactNode;
  /** If false, there is no footer that loads further pages. */
  loadMore?: boolean;
  /** Shows if there are no rows. Without it the place stays blank. */
  empty?: EmptyContent;
  emptyTextStyle?: CSSProperties;
  containerStyle?: CSSProperties;
  footerContainerStyle?: CSSProperties;
  renderFooterLoading?: () => ReactNode;
  renderFooterLoadMore?: () => ReactNode;
  /** Called with all loaded rows whenever they change. */
  onLoad?: (rows: readonly NoInfer<Row>[]) => void;
  /** Called with the size of the list whenever it changes. */
  onLayout?: (size: { width: number; height: number }) => void;
  /** The height of the head above the tabs. Set by the tab view. */
  headerHeight?: number;
}

/** `Row` is only needed for passing rows to the list or removing some. */
export interface ParallaxListHandle<Row = never> {
  /** Loads the list again from the first page, with the props of the next render. */
  refresh(): void;
  /** Reloads all pages that are shown. The old rows stay until all have loaded, and the scroll position stays, too. */
  revalidate(): void;
  /** Removes rows that have been deleted on the server, before the list reloads. */
  removeRows(isRemoved: (row: Row) => boolean): void;
  handleLoadMore(): void;
  /** Appends the rows without a request. Without rows, the same as `handleLoadMore`. */
  loadMore(rows?: readonly Row[]): void;
  isEmpty(): boolean;
  /** Moves the empty view after the head above the tabs has scrolled by `distance`, in pixels. */
  scrollEmptyView(distance: number): void;
}
