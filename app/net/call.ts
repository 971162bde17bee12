import type { ServiceAddresses, postV2Api } from "@/common/env";

/**
 * The catalogue of server calls is data: one declaration a call, made with the functions below, one
 * file a subject in `calls/`. `api` turns each declaration into a function, and the sandbox answers
 * from the same list.
 */
export interface Call<Args extends unknown[] = never, Reply = unknown> {
  transport: "postV1" | "postV2" | "postV3" | "postV4" | "get" | "postMultipart";
  /** The path as the transport receives it; for `postV2` the gateway's interface name. */
  path: CallPath<Args>;
  options: CallOptions<Args>;
  /** Carries the types only; nothing is ever stored here. */
  types?: { args: Args; reply: Reply };
}

/** A call that changes data. */
export interface SavingCall<Args extends unknown[] = never, Reply = unknown, Changed extends string = string> extends Call<Args, Reply> {
  /** The names of the calls that return the changed data. */
  changes: readonly Changed[];
}

/** A path that depends on the arguments names every route it may give: without a query, and with ":name" for a part that varies. */
export type CallPath<Args extends unknown[]> = string | { routes: readonly string[]; pick(...args: Args): string };

export interface CallOptions<Args extends unknown[]> {
  /** Which field of `env.kro` the path is joined to, where it isn't the transport's own. */
  base?: Exclude<keyof ServiceAddresses, "config">;
  /** The gateway prefix of a `postV2` call; `sop` when absent. */
  prefix?: keyof typeof postV2Api;
  /** False: goes out without the adviser's token. */
  token?: boolean | ((...args: Args) => boolean);
  /** The body's form for `postV3` and `postV4`; "form" when absent. */
  dataType?: "form" | "json";
  /** False: a GET without the `serviceChannel` and `token` headers. */
  channel?: false;
  /** A multipart call whose record goes out bare ("v4") or in an envelope without signature ("none"). */
  signType?: "v4" | "none";
  /** It changes something on the platform: declare such a call within `saves(…)`. */
  saves?: true;
  /** It answers a list: declare such a call within `lists(…)`. */
  returnsList?: true;
  /** Sent unless the caller gives the field. */
  defaults?: Readonly<Record<string, unknown>>;
  /** Sent whatever the caller gives. */
  fixed?: Readonly<Record<string, unknown>>;
  /** What is sent, where it isn't the caller's record as it comes. */
  record?(...args: Args): object;
}

/** The platform's answer as callers see it. `data` may be missing even on success. */
export interface ApiResult<Data = unknown> {
  success: boolean;
  msg?: string;
  code?: number;
  data?: Data;
  /** How many rows there are in all, on list replies. */
  results?: number;
  tableHeaders?: unknown;
  /** On a save that failed. "maybe": no reply has come, so that the platform may have taken it all the same. */
  unsaved?: "surely" | "maybe";
}

/** The marketing, content and recommendation services answer in this form; some replies carry `code` 0 for success. */
export interface LeadsReply<Param = unknown> {
  success?: boolean;
  code?: number;
  msg?: string;
  param?: Param;
}

/** The insurance service's form; `statusCode` 0 is success. A request that failed has `success` false instead. */
export interface InsuranceReply<Data = unknown> {
  statusCode?: number;
  data?: Data;
  errorMsg?: string;
  success?: false;
  msg?: string;
}

/** A file of a multipart call: its form field, its name and the address of its content. */
export interface FilePart {
  name: string;
  filename: string;
  data: string;
}

/**
 * What a call takes. A record is one argument, which may be left out when nothing in it is required;
 * a tuple is the list of arguments itself, for the calls that take a bare value or several.
 */
export type ArgsOf<Sends> = Sends extends readonly unknown[] ? [...Sends] : {} extends Sends ? [record?: Sends] : [record: Sends];

/** A record that the calling screen builds and the catalogue passes on unread. */
export type FormRecord = Record<string, unknown>;

/** Nothing to say: an empty record is sent. */
export type NoParams = Record<string, never>;

/** What the paged lists put beside a record. `pageNo` counts from 1; the marketing service reads `page`, which counts from 0. */
export interface Paging extends WithToken {
  pageNo?: number;
  page?: number;
  pageSize?: number;
}

/** The gateway's own names for a page's number, from 1, and its size; `pageNo` and `pageSize` become these on the way. */
export interface GatewayPaging extends Paging {
  start?: number | string;
  limit?: number | string;
}

/** A token among the fields is used in place of the stored one. */
export interface WithToken {
  token?: string | null;
}

/** A signed form post to a path ending in ".json". */
export function v1<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, ApiResult<Data>> {
  return { transport: "postV1", path, options };
}

/** A gateway call, routed by its interface name. */
export function v2<Sends, Data = unknown>(
  prefix: keyof typeof postV2Api,
  path: string,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, ApiResult<Data>> {
  return { transport: "postV2", path, options: { ...options, prefix } };
}

/** A post to the marketing service. */
export function v3<Sends, Param = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, LeadsReply<Param>> {
  return { transport: "postV3", path, options };
}

/** A post to the insurance service. */
export function v4<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, InsuranceReply<Data>> {
  return { transport: "postV4", path, options };
}

/** A GET of the marketing service, or of the one that `base` names. */
export function get<Sends, Param = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, LeadsReply<Param>> {
  return { transport: "get", path, options };
}

/** A GET of the insurance service. */
export function getInsurance<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, InsuranceReply<Data>> {
  return { transport: "get", path, options: { ...options, base: "insApi" } };
}

/** A multipart post of a record and files: the last argument is the list of files. */
export function multipart<Args extends [...unknown[], FilePart[]], Reply = ApiResult>(
  path: CallPath<Args>,
  options: CallOptions<Args> = {},
): Call<Args, Reply> {
  return { transport: "postMultipart", path, options };
}

/**
 * Marks a call that changes data. It may take a minute longer. If no reply comes, the message says that the change may
 * have been saved, because trying again could reserve the product twice. `changes` names the calls that return the
 * changed data: screens that show any of them reload it.
 */
export function saves<Args extends unknown[], Reply, Changed extends string = never>(
  call: Call<Args, Reply>,
  ...changes: Changed[]
): SavingCall<Args, Reply, Changed> {
  return { ...call, options: { ...call.options, saves: true }, changes };
}

/** What answers a list. A service that has no rows to send may leave them out: whoever asks gets an empty list then. */
export function returnsList<Args extends unknown[], Reply extends ListReply>(call: Call<Args, Reply>): Call<Args, Reply> {
  return { ...call, options: { ...call.options, returnsList: true } };
}

type ListReply = ApiResult<unknown[]> | LeadsReply<unknown[]> | InsuranceReply<unknown[]>;
