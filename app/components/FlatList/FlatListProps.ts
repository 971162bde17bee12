import type { CSSProperties, ReactElement, ReactNode, Ref } from "react";
import type { EmptyContent } from "../EmptyView/EmptyView";
import type { ListCall, ListParam, PayloadOf, ReplyOf } from "../paging/ListCall";

/** What `api` is asked with. Its page number stands under `page`, from 0, in the leads form and under `pageNo`, from 1, otherwise. */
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

/** In two columns an entry is a pair of rows, and the last pair may hold one. */
export type EntryOf<Row, Columns> = Columns extends 2 ? Row[] : Row;

/**
 * The type of the rows comes from `formatData`, from `data` or from the call itself, so that `renderItem` knows
 * its item. Functions stand here as methods: a screen may name a more exact type than the catalogue has.
 */
export interface FlatListProps<Call extends ListCall, Row, Columns extends number> {
  ref?: Ref<FlatListHandle<NoInfer<EntryOf<Row, Columns>>>>;
  /** The server call. Another function asks afresh, so it must not be made anew at every drawing. */
  api?: Call | false;
  /** Takes the rows out of what the server answers, where that is neither the rows themselves nor a page record. */
  formatData?(payload: PayloadOf<Call>, api: ListCall): Row[] | null | undefined;
  /** Stands in front of the rows of every reply. */
  fixedData?: NoInfer<Row>[];
  /** Stands once, last; told from the other rows by its `type`. */
  fixedFooterData?: NoInfer<Row> & { type: unknown };
  /** 2 draws the rows in pairs. */
  column?: Columns;
  /** Where it answers false, nothing is sent. */
  condition?(query: ListPageQuery): boolean;
  /** Told all rows so far; nothing after a failure. */
  onLoad?(rows?: NoInfer<Row>[]): void;
  /** Called just before a request. Whoever shows that work is under way does it here. */
  beginLoading?(): void;
  endLoading?(reply: ReplyOf<Call>): void;
  renderItem?(entry: ListEntry<NoInfer<EntryOf<Row, Columns>>>): ReactNode;
  /** Belongs to the rows: without any it doesn't show. */
  renderHeader?(payload: PayloadOf<Call> | null): ReactNode;
  /** Scrolls away with the rows. As the pinned one, it stays when there are none, and after a failure. */
  head?: ReactNode;
  /** Below the head; stays at the top while the rows scroll on. Before the first reply nothing has come with them. */
  renderPinnedHead?(payload: PayloadOf<Call> | null): ReactNode;
  renderFooter?(): ReactNode;
  renderEmpty?: ReactElement;
  empty?: EmptyContent;
  style?: CSSProperties;
  /** Nothing is requested: the rows come from `data` and `refresh(rows)`. Read once. */
  mock?: boolean;
  data?: EntryOf<Row, Columns>[];
  canRefresh?: boolean;
  shouldLoadMore?: boolean;
  /** Where a refresh starts, if not at the first page. */
  customPageNo?: number;
  /** False: drawn again only when a reply has been merged. */
  update?: boolean;
  /** What was found for one text is no answer to the next: it goes when that one's search fails. */
  isSearch?: boolean;
  /** Every refresh ends at the top of the list. */
  scrollToTop?: boolean;
  numColumns?: number;
  inverted?: boolean;
  /** What stays at the top while the rest scrolls: the header, where there is one, is 0 and the first row 1. */
  indices?: number;
}

interface ServiceForms {
  /** The marketing service's: pages counted from 0, rows under `param`. */
  leads?: boolean;
  /** The insurance service's: success is `statusCode` 0. */
  insurance?: boolean;
}

/** Which service's form the call has. The list must be told, or it finds no rows; what is told wrongly doesn't compile. */
export type ServiceForm<Call extends ListCall> = ListCall extends Call
  ? ServiceForms
  : "param" extends keyof ReplyOf<Call>
    ? { leads: true; insurance?: false }
    : "statusCode" extends keyof ReplyOf<Call>
      ? { leads?: false; insurance: true }
      : { leads?: false; insurance?: false };

/** The list as its own parts see it, whatever its rows are. */
export type AnyList = FlatListProps<ListCall, unknown, number> & ListParam<ListCall> & ServiceForms;

/** `createRef<FlatListHandle>()` serves who only refreshes; who hands rows over names their type. */
export interface FlatListHandle<Item = never> {
  /** With rows, shows them without asking; without, starts again from the first page. */
  refresh(rows?: Item[]): void;
  handleRefresh(): void;
  handleLoadMore(): void;
  request(): void;
  /** Something has changed on the server: brings all pages anew that are there, and leaves the adviser where she is. */
  renew(): void;
  scrollToTop(): void;
  /** Removes rows that have been deleted on the server, before the list reloads. In two columns `isRemoved` gets single rows, not pairs. */
  removeRows(isRemoved: (row: Item extends readonly (infer Row)[] ? Row : Item) => boolean): void;
  /** How many entries there are: pairs in two columns. */
  totalCount(): number;
  totalData(): Item[];
}
