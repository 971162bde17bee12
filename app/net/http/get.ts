import { env } from "@/common/env";
import { global } from "@/common/global";
import type { FormRecord } from "../call";
import { extractToken } from "./envelopes";
import { formEncoding } from "./formEncoding";
import { contentType } from "./protocols";
import { failure, type Failure } from "./replies";
import { commonHeaders, sendRequest } from "./sendRequest";

export interface GetOptions {
  /** Prefix and path are joined with a "/", even if the path already begins with one. */
  url: { prefix: string; path: string };
  data?: FormRecord;
  /** Adds the headers by which the marketing service identifies the app. */
  needServiceChannel: boolean;
  /** True for a call that is declared with `saves`. */
  saves?: boolean;
}

/** The host in the build's settings. It stays the same when an enterprise's own domains replace those in `env.kro`. */
const [, , clientHost = ""] = env.kro.service.split("/");

/** Sends a GET request and returns the reply in the service's own form. Never rejects. */
export async function get({ url: { prefix, path }, data = {}, needServiceChannel, saves }: GetOptions): Promise<object> {
  try {
    const { token } = await extractToken(data);
    const headers = {
      ...commonHeaders(),
      "Content-Type": contentType.form,
      Authorization: `Bearer ${token}`,
      "X-Authorization": `Bearer ${token}`,
      ...(needServiceChannel && { serviceChannel: "KRO", token: String(token) }),
      ...(path.includes("open") && { clientHost }),
    };
    const query = formEncoding(data);
    return await sendRequest(`${prefix}/${path}${query && `?${query}`}`, { headers }, token, { saves });
  } catch (error) {
    return failure(error);
  }
}

/**
 * Sends a GET request to a full address. Never rejects. But reading the reply's body may fail, because the timeout
 * applies to the body, too. A `signal` replaces the usual timeout.
 */
export async function getRaw(address: string, init?: RequestInit): Promise<Response | Failure> {
  return fetch(address, { signal: AbortSignal.timeout(global.TIME_OUT_MS), ...init }).catch(failure);
}
