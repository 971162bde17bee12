import type { ServiceAddresses, postV2Api } from "@/common/env";

/**
 * The declaration of a server call, made with one of the functions below. There is one file for each subject in `calls/`.
 * `api` turns each declaration into a function, and the sandbox implements the same calls.
 */
export interface Call<Args extends unknown[] = never, Reply = unknown> {
  transport: "postV1" | "postV2" | "postV3" | "postV4" | "get" | "postMultipart";
  /** The path as the transport receives it; for `postV2` the gateway's interface name. */
  path: CallPath<Args>;
  options: CallOptions<Args>;
  /** Only for the types: never set. */
  types?: { args: Args; reply: Reply };
}

/** A call that changes data. */
export interface SavingCall<Args extends unknown[] = never, Reply = unknown, Changed extends string = string> extends Call<Args, Reply> {
  /** The names of the calls that return the changed data. */
  changes: readonly Changed[];
}

/**
 * The path, or a function that picks one by the arguments. `routes` lists all paths that it can return, without a query, and
 * with ":name" for variable parts.
 */
export type CallPath<Args extends unknown[]> = string | { routes: readonly string[]; pick(...args: Args): string };

export interface CallOptions<Args extends unknown[]> {
  /** The field of `env.kro` with the address that the path is joined to, if it isn't the transport's own. */
  base?: Exclude<keyof ServiceAddresses, "config">;
  /** The gateway prefix of a `postV2` call, `sop` if missing. */
  prefix?: keyof typeof postV2Api;
  /** False sends the call without the adviser's token. */
  token?: boolean | ((...args: Args) => boolean);
  /** The encoding of the body for `postV3` and `postV4`, "form" if missing. */
  dataType?: "form" | "json";
  /** False leaves out the `serviceChannel` and `token` headers of a GET. */
  channel?: false;
  /** Sends the record of a multipart call bare ("v4"), or in an envelope without a signature ("none"). */
  signType?: "v4" | "none";
  /** Set by `saves(…)`. */
  saves?: true;
  /** Set by `returnsList(…)`. */
  returnsList?: true;
  /** Fields that are sent unless the caller sets them. */
  defaults?: Readonly<Record<string, unknown>>;
  /** Fields that are always sent, even if the caller sets other values. */
  fixed?: Readonly<Record<string, unknown>>;
  /** Returns the record to send, if it isn't the caller's own. */
  record?(...args: Args): object;
}

/** The result of a call. `data` may be missing even after a success. */
export interface ApiResult<Data = unknown> {
  success: boolean;
  msg?: string;
  code?: number;
  data?: Data;
  /** The total number of rows, for lists. */
  results?: number;
  tableHeaders?: unknown;
  /** Set if a save has failed. "maybe" means that the reply was lost, so the platform may have saved the data nevertheless. */
  unsaved?: "surely" | "maybe";
}

/** The reply of the marketing, content and recommendation services. Some replies have `code` 0 for success. */
export interface LeadsReply<Param = unknown> {
  success?: boolean;
  code?: number;
  msg?: string;
  param?: Param;
}

/** The reply of the insurance service. `statusCode` 0 means success. If the request itself has failed, `success` is false. */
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
 * The arguments of a call. A record is a single argument, which is optional if all of its fields are. A tuple is the list of
 * arguments itself, for calls that take a bare value or several.
 */
export type ArgsOf<Sends> = Sends extends readonly unknown[] ? [...Sends] : {} extends Sends ? [record?: Sends] : [record: Sends];

/** A record that the caller builds and that is sent unchecked. */
export type FormRecord = Record<string, unknown>;

/** The parameters of a call that has none: an empty record is sent. */
export type NoParams = Record<string, never>;

/** The fields of paged lists. `pageNo` counts from 1. The marketing service reads `page`, which counts from 0. */
export interface Paging extends WithToken {
  pageNo?: number;
  page?: number;
  pageSize?: number;
}

/** The gateway's own names for the page number, from 1, and the page size. `pageNo` and `pageSize` are converted to them. */
export interface GatewayPaging extends Paging {
  start?: number | string;
  limit?: number | string;
}

/** The call sends this token instead of the stored one. */
export interface WithToken {
  token?: string | null;
}

/** Declares a signed form post to a path that ends in ".json". */
export function v1<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, ApiResult<Data>> {
  return { transport: "postV1", path, options };
}

/** Declares a gateway call, which is routed by its interface name. */
export function v2<Sends, Data = unknown>(
  prefix: keyof typeof postV2Api,
  path: string,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, ApiResult<Data>> {
  return { transport: "postV2", path, options: { ...options, prefix } };
}

/** Declares a POST to the marketing service. */
export function v3<Sends, Param = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, LeadsReply<Param>> {
  return { transport: "postV3", path, options };
}

/** Declares a POST to the insurance service. */
export function v4<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, InsuranceReply<Data>> {
  return { transport: "postV4", path, options };
}

/** Declares a GET of the marketing service, or of the one that `base` names. */
export function get<Sends, Param = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, LeadsReply<Param>> {
  return { transport: "get", path, options };
}

/** Declares a GET of the insurance service. */
export function getInsurance<Sends, Data = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, InsuranceReply<Data>> {
  return { transport: "get", path, options: { ...options, base: "insApi" } };
}

/** Declares a multipart post of a record and files. The last argument is the list of files. */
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

/** Marks a call that returns a list. The services may leave out an empty list; the caller gets `[]` then. */
export function returnsList<Args extends unknown[], Reply extends ListReply>(call: Call<Args, Reply>): Call<Args, Reply> {
  return { ...call, options: { ...call.options, returnsList: true } };
}

type ListReply = ApiResult<unknown[]> | LeadsReply<unknown[]> | InsuranceReply<unknown[]>;
