import type { ServiceAddresses, postV2Api } from "@/common/env";

/**
 * The declaration of a server call, made with one of the functions below. There is one file for each subject in `calls/`.
 * `api` turns each declaration into a function, and the sandbox implements the same calls.
 */
export interface Call<Args extends unknown[] = never, Reply = unknown> {
  transport: "postV1" | "postV2" | "postV3" | "postV4" | "get" | "postMultipart";
  /** The path below the service's address. For `postV2`, the gateway's name of the interface. */
  path: CallPath<Args>;
  options: CallOptions<Args>;
  /** Never set. It only tells TypeScript the types of the arguments and the reply. */
  types?: { args: Args; reply: Reply };
}

/** A call that changes data. */
export interface ChangingCall<Args extends unknown[] = never, Reply = unknown, Changed extends string = string> extends Call<Args, Reply> {
  /** The names of the calls that return the changed data. */
  changes: readonly Changed[];
}

/**
 * The path of a call. If the path depends on the arguments, `pick` returns it, and `routes` lists all possible paths for the
 * sandbox, without a query and with ":name" for variable parts.
 */
export type CallPath<Args extends unknown[]> = string | { routes: readonly string[]; pick(...args: Args): string };

export interface CallOptions<Args extends unknown[]> {
  /** The field of `env.kro` that contains the service's address. If missing, the transport's usual service is called. */
  base?: Exclude<keyof ServiceAddresses, "config">;
  /** The gateway prefix of a `postV2` call, `sop` if missing. */
  prefix?: keyof typeof postV2Api;
  /** False leaves the adviser's token out of the body. Only for `postV1` and multipart calls. */
  token?: boolean | ((...args: Args) => boolean);
  /** The encoding of the body for `postV3` and `postV4`, "form" if missing. */
  dataType?: "form" | "json";
  /** False leaves out the `serviceChannel` and `token` headers of a GET. */
  channel?: false;
  /**
   * Only for multipart calls: "v4" sends the record without an envelope, "none" in an envelope without a signature. If
   * missing, the envelope is signed.
   */
  signType?: "v4" | "none";
  /** Set by `saves(…)`. */
  saves?: true;
  /**
   * Set if the enterprise has chosen the fields of the returned record. Otherwise, a field named like a list is removed if it
   * contains anything else. Only for `postV2` calls.
   */
  isValueConfigured?: true;
  /** Set by `returnsList(…)`. */
  returnsList?: true;
  /** Fields that are sent unless the caller sets them. */
  defaults?: Readonly<Record<string, unknown>>;
  /** Fields that are always sent, even if the caller sets other values. */
  fixed?: Readonly<Record<string, unknown>>;
  /** Builds the record to send from the arguments. If missing, the first argument is sent. */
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

/** The reply of the marketing, content and recommendation services. Some replies have no `success`; `code` 0 means success there. */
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
 * Converts the type `Sends` of a declaration to the call's list of arguments. A record becomes a single argument, which is
 * optional if all its fields are optional. A tuple already is the list of arguments.
 */
export type ArgsOf<Sends> = Sends extends readonly unknown[] ? [...Sends] : {} extends Sends ? [record?: Sends] : [record: Sends];

/** A record with any fields. They are sent unchecked. */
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

/** A token that the call sends instead of the stored one. */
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

/** Declares a GET request to the marketing service, or to the service that `base` names. */
export function get<Sends, Param = unknown>(
  path: CallPath<ArgsOf<Sends>>,
  options: CallOptions<ArgsOf<Sends>> = {},
): Call<ArgsOf<Sends>, LeadsReply<Param>> {
  return { transport: "get", path, options };
}

/** Declares a GET request to the insurance service. */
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
 * Marks a call that changes data as a side effect, for example the number of unread messages. `changed` names the calls that
 * return the changed data, if any. Screens that show data from these calls reload them.
 */
export function changes<Args extends unknown[], Reply, Changed extends string = never>(
  call: Call<Args, Reply>,
  ...changed: Changed[]
): ChangingCall<Args, Reply, Changed> {
  return { ...call, changes: changed };
}

/**
 * Marks a call that saves what the adviser has entered or chosen, and names the changed data like `changes`. The app waits a
 * minute longer for its reply. If none comes, the message says that the change may have been saved, because sending it again
 * could reserve a product twice.
 */
export function saves<Args extends unknown[], Reply, Changed extends string = never>(
  call: Call<Args, Reply>,
  ...changed: Changed[]
): ChangingCall<Args, Reply, Changed> {
  return changes({ ...call, options: { ...call.options, saves: true } }, ...changed);
}

/** Marks a call that returns a list. If the service leaves out an empty list, the caller gets `[]`. */
export function returnsList<Args extends unknown[], Reply extends ListReply>(call: Call<Args, Reply>): Call<Args, Reply> {
  return { ...call, options: { ...call.options, returnsList: true } };
}

type ListReply = ApiResult<unknown[]> | LeadsReply<unknown[]> | InsuranceReply<unknown[]>;
