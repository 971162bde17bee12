import { refusalCode } from "./Refusal";
import type { AnyCall } from "./routes";

/** One page of a list, as `v1` and `v2` calls return it. */
export class Rows<Row = unknown> {
  readonly rows: Row[];
  readonly results: number;
  readonly tableHeaders?: unknown;

  constructor(rows: Row[], results: number, tableHeaders?: unknown) {
    this.rows = rows;
    this.results = results;
    this.tableHeaders = tableHeaders;
  }
}

/** A reply that is sent without the usual envelope. */
export class BareReply {
  readonly body: object;

  constructor(body: object) {
    this.body = body;
  }
}

interface ReplyForm {
  success(payload: unknown): object;
  refusal(msg: string, code: number): object;
  /** The reply to a call that has no answer in `answers` yet. */
  empty(isPaged: boolean): object;
}

const emptyPage = { content: [], totalElements: 0, totalPages: 0, last: true };

/** The replies to `v1` and `v2` calls. */
const formServices: ReplyForm = {
  success: (payload) => (payload instanceof Rows ? { code: 0, msg: "", ...payload } : { code: 0, msg: "", value: payload ?? null }),
  refusal: (msg, code) => ({ code, msg }),
  empty: (isPaged) => formServices.success(isPaged ? new Rows([], 0) : null),
};

const marketing: ReplyForm = {
  // The app checks `success` for some calls, and `code` for others.
  success: (payload) => ({ success: true, code: 0, msg: "", param: payload ?? null }),
  refusal: (msg, code) => ({ success: false, code, msg }),
  empty: (isPaged) => marketing.success(isPaged ? emptyPage : null),
};

const insurance: ReplyForm = {
  success: (payload) => ({ statusCode: 0, data: payload ?? null }),
  refusal: (errorMsg, code) => ({ statusCode: code, errorCode: code, errorMsg }),
  empty: (isPaged) => insurance.success(isPaged ? emptyPage : null),
};

const uploads: ReplyForm = {
  success: (payload) => ({ success: true, data: payload ?? null }),
  refusal: (msg, code) => ({ success: false, code, msg }),
  empty: () => uploads.success(null),
};

export function replyFormOf({ transport, options }: AnyCall): ReplyForm {
  if (transport === "postV4" || options.base === "insApi") return insurance;
  if (transport === "postMultipart") return uploads;
  return transport === "postV1" || transport === "postV2" ? formServices : marketing;
}

export const undeclared = { success: false, code: refusalCode.undeclared, msg: "接口不存在" };
