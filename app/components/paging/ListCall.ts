import type { Paging } from "@/net/call";
import type { Page } from "@/net/records/Page";

/** A server call that a list can load its rows from. The parameter is `never`, so that calls with any record fit. */
export type ListCall = (query: never) => Promise<ListReply>;

/** The reply of any service. Each service sends only some of these fields. */
export interface ListReply {
  success?: boolean;
  msg?: string;
  data?: unknown;
  param?: unknown;
  statusCode?: number;
  errorMsg?: string;
}

/** The record that a call sends. Page, size and token are optional, because the list adds them. */
export type RecordOf<Call extends ListCall> = [Parameters<Call>[0]] extends [never]
  ? object
  : Omit<NonNullable<Parameters<Call>[0]>, keyof Paging> & Paging;

/**
 * The `param` property of a list, optional if the call requires no fields. It is read at every refresh. Further pages are
 * requested with the same values as the first.
 */
export type ListParam<Call extends ListCall> = {} extends RecordOf<Call> ? { param?: RecordOf<Call> } : { param: RecordOf<Call> };

export type ReplyOf<Call extends ListCall> = Call extends (query: never) => Promise<infer Reply> ? Reply : never;

/** The payload of a call's replies: `param` for the marketing service, `data` for the others. */
export type PayloadOf<Call extends ListCall> = PayloadIn<ReplyOf<Call>>;

type PayloadIn<Reply> = Reply extends { param?: infer Param } ? Param : Reply extends { data?: infer Data } ? Data : unknown;

/** The row type of a call that returns a `Page` or an array. Otherwise `unknown`, and the screen has to extract the rows. */
export type PageRowOf<Call extends ListCall> =
  PayloadOf<Call> extends Page<infer Row> ? Row : PayloadOf<Call> extends readonly (infer Row)[] ? Row : unknown;

/** Requests one page of a list. Returns a failure without a message if the call throws. */
export async function fetchPage(api: ListCall, query: object): Promise<ListReply> {
  try {
    return (await (api as (query: object) => Promise<ListReply | undefined>)(query)) ?? { success: false };
  } catch (error) {
    console.error(error);
    return { success: false };
  }
}
