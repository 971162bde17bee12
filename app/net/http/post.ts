import type { FormRecord } from "../call";
import { takeToken } from "./envelopes";
import { protocols, type SignType } from "./protocols";
import { failure, toApiResult } from "./replies";
import { commonHeaders, sendRequest } from "./sendRequest";

export interface PostOptions {
  /** Joined as they are. */
  url: { prefix: string; path: string };
  param: FormRecord;
  signType: SignType;
  /** False: no token in the envelope. */
  token?: boolean;
  dataType?: "form" | "json";
  /** It changes something: see `saves`. */
  saves?: boolean;
}

/** Never rejects. What the answer holds is the service's word: a result record for "v1" and "v2", else the reply as sent. */
export async function post({
  url,
  param: record,
  signType,
  token: sendToken = true,
  dataType = "form",
  saves,
}: PostOptions): Promise<object> {
  try {
    const { token, param } = await takeToken(record);
    const { headers, body } = await protocols[signType]({ path: url.path, param, token, sendToken, dataType });
    const request = { method: "POST", headers: { ...commonHeaders(), ...headers }, body };
    const reply = await sendRequest(url.prefix + url.path, request, token, saves);
    return signType === "v1" || signType === "v2" ? toApiResult(reply) : reply;
  } catch (error) {
    return failure(error);
  }
}
