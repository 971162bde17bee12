import { isRecord } from "@/common/isRecord";
import type { ListCall, ListReply } from "../paging/ListCall";
import { rowText } from "../paging/repeatedRows";
import type { AnyList, ListPageQuery, ServiceFlags } from "./FlatListProps";

export const PAGE_SIZE = 20;

export interface ListRows {
  /** The entries to draw. With two columns, each is a pair of rows. */
  data: unknown[];
  /** All rows loaded so far, including those of `fixedData` and `fixedFooterData`. */
  merged: unknown[];
  payload: unknown;
  empty: boolean;
}

export const isSuccess = ({ insurance }: ServiceFlags, { success, statusCode }: ListReply) =>
  insurance ? statusCode === 0 : success === true;

/** If a request didn't reach the insurance service, the reply contains `msg` instead of `errorMsg`. */
export const errorTextOf = ({ insurance }: ServiceFlags, { msg, errorMsg }: ListReply) => (insurance ? (errorMsg ?? msg) : msg);

export const payloadOf = ({ leads }: ServiceFlags, { data, param }: ListReply) => (leads ? param : data);

export const firstPage = ({ leads }: ServiceFlags) => (leads ? 0 : 1);

export function pageQuery({ leads }: ServiceFlags, page: number, token: string | null, param: object): ListPageQuery {
  const { pageNo, ...others } = { pageNo: page, pageSize: PAGE_SIZE, token, ...param };
  return leads ? { ...others, page } : { pageNo, ...others };
}

/** Adds a page to `held`, the pages before it. During a reload, `shown` contains the rows on the screen, to reuse their objects. */
export function mergePage(list: AnyList, api: ListCall, payload: unknown, page: number, held: ListRows, shown: readonly unknown[] = []) {
  const { formatData, fixedData = [], fixedFooterData, column } = list;
  const formatted = formatData && payload != null ? formatData(payload, api) : payload;
  const rows = reuseEqual(rowsIn(formatted) ?? [], shown);
  // Not all payloads contain their rows in a known place. Then `formatData` finds them.
  const received = rowsIn(payload) ?? rows;
  const all = [...(page === firstPage(list) ? [] : held.merged), ...fixedData, ...rows];
  const empty = all.length === 0;
  const merged = empty || !fixedFooterData ? all : withClosingRow(all, fixedFooterData);
  const content = column === 2 ? { data: inPairs(merged), payload: held.payload } : { data: merged, payload };
  // The page's size includes rows that `formatData` has left out. Otherwise a full page could look like the last one.
  const hasMore = Math.max(rows.length, received.length) >= PAGE_SIZE;
  return { content: { ...content, merged, empty }, received, hasMore };
}

/** Reuses the objects of unchanged rows, so that these rows don't render or load their own data again. */
function reuseEqual(rows: unknown[], shown: readonly unknown[]): unknown[] {
  if (shown.length === 0) return rows;
  const known = new Map(shown.map((row) => [rowText(row), row]));
  return rows.map((row) => known.get(rowText(row)) ?? row);
}

/** Removes rows. If only the closing row, `fixedFooterData`, would be left, it is removed, too. */
export function withoutRows<Rows extends ListRows>(
  { column, fixedFooterData }: AnyList,
  held: Rows,
  isRemoved: (row: unknown) => boolean,
): Rows {
  const remaining = (rows: unknown[]) => {
    const kept = rows.filter((row) => row === fixedFooterData || !isRemoved(row));
    return kept.every((row) => row === fixedFooterData) ? [] : kept;
  };
  const data = column === 2 ? inPairs(remaining(held.data.flat())) : remaining(held.data);
  return { ...held, data, merged: remaining(held.merged), empty: data.length === 0 };
}

/** Returns the rows of a payload that is a list of rows or a page record with the rows in `content`. */
function rowsIn(payload: unknown): unknown[] | undefined {
  const rows = isRecord(payload) ? payload.content : payload;
  return Array.isArray(rows) ? rows : undefined;
}

const typeOf = (row: unknown) => (typeof row === "object" && row && "type" in row ? row.type : undefined);

function withClosingRow(rows: unknown[], closing: { type: unknown }): unknown[] {
  return [...rows.filter((row) => !typeOf(row) || typeOf(row) !== closing.type), closing];
}

const inPairs = (rows: unknown[]) => rows.flatMap((_, index) => (index % 2 ? [] : [rows.slice(index, index + 2)]));
