import type { CSSProperties, ReactElement, ReactNode, Ref } from "react";
import type { EmptyContent } from "../EmptyView/EmptyView";
import type { ListCall, ListParam, PayloadOf, ReplyOf } from "../paging/ListCall";

/**
 * The parameters of a request. The marketing service gets the page number as `page`, counted from 0. The other services
 * get it as `pageNo`, counted from 1.
 */
export interface ListPageQuery {
  pageNo?: number;
  page?: number;
  pageSize: number;
  token: string | null;
  [key: string]: unknown;
}

export interface ListEntry<Item> {
  item: Item;
  index: number;
  last: boolean;
}

/** With two columns an entry is a pair of rows. The last pair may contain only one. */
export type EntryOf<Row, Columns> = Columns extends 2 ? Row[] : Row;

/**
 * The type of the rows comes from `formatData`, `data` or the call itself, so that `renderItem` gets a typed item. The
 * functions are declared as methods, so that a screen may use a more specific type than the call's.
 */
export interface FlatListProps<Call extends ListCall, Row, Columns extends number> {
  ref?: Ref<FlatListHandle<NoInfer<EntryOf<Row, Columns>>>>;
  /** The server call. A new function reloads the list, so don't create it while rendering. */
  api?: Call | false;
  /** Returns the rows of a reply. Not needed if the payload is a list of rows or a page record. */
  formatData?(payload: PayloadOf<Call>, api: ListCall): Row[] | null | undefined;
  /** Rows inserted before those of every page. */
  fixedData?: NoInfer<Row>[];
  /** Added as the last row of the list. Its `type` must differ from that of all other rows. */
  fixedFooterData?: NoInfer<Row> & { type: unknown };
  /** With 2, the rows are drawn in pairs. */
  column?: Columns;
  /** If it returns false, no request is sent. */
  condition?(query: ListPageQuery): boolean;
  /** Called with all rows loaded so far, or without rows after a failure. With two columns, it is only called after a failure. */
  onLoad?(rows?: NoInfer<Row>[]): void;
  /** Called just before a request. If set, the list itself shows no loading indicator during a refresh. */
  beginLoading?(): void;
  endLoading?(reply: ReplyOf<Call>): void;
  renderItem?(entry: ListEntry<NoInfer<EntryOf<Row, Columns>>>): ReactNode;
  /** Shown above the rows. An empty list has no header. */
  renderHeader?(payload: PayloadOf<Call> | null): ReactNode;
  /** Shown above the rows, and scrolls with them. Unlike `renderHeader`, it also shows if the list is empty or loading fails. */
  head?: ReactNode;
  /**
   * Shown below `head`, also if the list is empty or loading fails. Stays at the top while the rows scroll. The payload
   * is null before the first reply.
   */
  renderPinnedHead?(payload: PayloadOf<Call> | null): ReactNode;
  renderFooter?(): ReactNode;
  renderEmpty?: ReactElement;
  empty?: EmptyContent;
  style?: CSSProperties;
  /** If true, nothing is requested: the rows come from `data` and `refresh(rows)`. Later changes of this property are ignored. */
  mock?: boolean;
  data?: EntryOf<Row, Columns>[];
  canRefresh?: boolean;
  shouldLoadMore?: boolean;
  /** The page at which a refresh starts. Defaults to the first one. */
  customPageNo?: number;
  /** If false, the list is rendered again only after a reply. */
  update?: boolean;
  /** Removes the old rows if a request with new parameters fails, because results of another search would be misleading. */
  isSearch?: boolean;
  /** Scrolls to the top after every refresh. */
  scrollToTop?: boolean;
  numColumns?: number;
  inverted?: boolean;
  /** Index of the row that stays at the top while the others scroll. With `renderHeader`, the header is 0 and the first row 1. */
  indices?: number;
}

export interface ServiceFlags {
  /** For calls of the marketing service, which counts pages from 0 and returns the rows in `param`. */
  leads?: boolean;
  /** For calls of the insurance service, where success is `statusCode` 0. */
  insurance?: boolean;
}

/**
 * The properties that a call needs, depending on its service. Without them the list would find no rows. Wrong ones don't
 * compile.
 */
export type ServiceFlagsOf<Call extends ListCall> = ListCall extends Call
  ? ServiceFlags
  : "param" extends keyof ReplyOf<Call>
    ? { leads: true; insurance?: false }
    : "statusCode" extends keyof ReplyOf<Call>
      ? { leads?: false; insurance: true }
      : { leads?: false; insurance?: false };

/** The properties for any type of rows, as used within this folder. */
export type AnyList = FlatListProps<ListCall, unknown, number> & ListParam<ListCall> & ServiceFlags;

/** The methods of a list. `Item` is only needed to pass rows to the list or to read them. */
export interface FlatListHandle<Item = never> {
  /** Shows the given rows without a request. Without rows, reloads from the first page. */
  refresh(rows?: Item[]): void;
  handleRefresh(): void;
  handleLoadMore(): void;
  request(): void;
  /** Reloads all pages that have been loaded, after a change on the server. Keeps the scroll position. */
  revalidate(): void;
  scrollToTop(): void;
  /**
   * Removes rows that have been deleted on the server, before the list reloads. With two columns `isRemoved` gets single
   * rows, not pairs.
   */
  removeRows(isRemoved: (row: Item extends readonly (infer Row)[] ? Row : Item) => boolean): void;
  /** Number of entries. With two columns these are pairs of rows. */
  totalCount(): number;
  totalData(): Item[];
}
