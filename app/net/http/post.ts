import type { FormRecord } from "../call";
import { extractToken } from "./envelopes";
import { protocols, type SignType } from "./protocols";
import { failure, toApiResult } from "./replies";
import { commonHeaders, type RequestOptions, sendRequest } from "./sendRequest";

export interface PostOptions extends RequestOptions {
  /** Prefix and path are joined without a separator. */
  url: { prefix: string; path: string };
  param: FormRecord;
  signType: SignType;
  /** False leaves the token out of the envelope. */
  token?: boolean;
  dataType?: "form" | "json";
}

/**
 * Sends a POST request. Returns an `ApiResult` for "v1" and "v2", and the reply in the service's own form for the others.
 * Never rejects.
 */
export async function post({
  url,
  param: record,
  signType,
  token: sendToken = true,
  dataType = "form",
  ...options
}: PostOptions): Promise<object> {
  try {
    const { token, param } = await extractToken(record);
    const { headers, body } = await protocols[signType]({ path: url.path, param, token, sendToken, dataType });
    const request = { method: "POST", headers: { ...commonHeaders(), ...headers }, body };
    const reply = await sendRequest(url.prefix + url.path, request, token, options);
    return signType === "v1" || signType === "v2" ? toApiResult(reply) : reply;
  } catch (error) {
    return failure(error);
  }
}
