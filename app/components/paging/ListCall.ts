import type { Paging } from "@/net/call";
import type { Page } from "@/net/records/Page";

/**
 * A call of the service catalogue. Each has a record of its own; a list's page fields are part of all of them.
 * A list takes the type of its rows from the call that it is given.
 */
export type ListCall = (query: never) => Promise<ListReply>;

/** What a reply may carry, whichever service it comes from. */
export interface ListReply {
  success?: boolean;
  msg?: string;
  data?: unknown;
  param?: unknown;
  statusCode?: number;
  errorMsg?: string;
}

/** What a list is asked with: the record that its call sends. Page, size and token come from the list, where the screen names none. */
export type RecordOf<Call extends ListCall> = [Parameters<Call>[0]] extends [never]
  ? object
  : Omit<NonNullable<Parameters<Call>[0]>, keyof Paging> & Paging;

/** May be left out when the call needs nothing. It is read at every refresh; further pages repeat what the first was asked with. */
export type ListParam<Call extends ListCall> = {} extends RecordOf<Call> ? { param?: RecordOf<Call> } : { param: RecordOf<Call> };

export type ReplyOf<Call extends ListCall> = Call extends (query: never) => Promise<infer Reply> ? Reply : never;

/** What a call's replies bring: under `param` from the marketing service, under `data` from the others. */
export type PayloadOf<Call extends ListCall> = PayloadIn<ReplyOf<Call>>;

type PayloadIn<Reply> = Reply extends { param?: infer Param } ? Param : Reply extends { data?: infer Data } ? Data : unknown;

/** The rows of a call that answers page records, or else the rows themselves. Anywhere else only the screen finds them. */
export type PageRowOf<Call extends ListCall> =
  PayloadOf<Call> extends Page<infer Row> ? Row : PayloadOf<Call> extends readonly (infer Row)[] ? Row : unknown;

/** Asks the server. A call that fails by itself counts as a refusal without words. */
export async function callServer(api: ListCall, query: object): Promise<ListReply> {
  try {
    return (await (api as (query: object) => Promise<ListReply | undefined>)(query)) ?? { success: false };
  } catch {
    return { success: false };
  }
}
