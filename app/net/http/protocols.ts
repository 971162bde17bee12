import type { FormRecord } from "../call";
import { formEnvelope, gatewayEnvelope } from "./envelopes";
import { formEncoding } from "./formEncoding";

export type SignType = "v1" | "v2" | "v3" | "v4";

export const contentType = {
  json: "application/json;charset=utf-8",
  form: "application/x-www-form-urlencoded;charset=utf-8",
};

/** A request before it is encoded for its protocol. */
interface Outgoing {
  path: string;
  param: FormRecord;
  token: string | null;
  /** False leaves the token out of the request. Only `v1` supports this. */
  sendToken: boolean;
  dataType: keyof typeof contentType;
}

interface EncodedRequest {
  /** Added to the headers that every request has. */
  headers: Record<string, string>;
  body: string;
}

/** The functions that encode requests, one for each family of services. */
export const protocols: Record<SignType, (request: Outgoing) => EncodedRequest | Promise<EncodedRequest>> = {
  /** The form services, which take a JSON text in the form field `data`. */
  async v1({ param, token, sendToken }) {
    const envelope = await formEnvelope(param, sendToken ? token : undefined);
    return { headers: { "Content-Type": contentType.form }, body: `data=${encodeURIComponent(JSON.stringify(envelope))}` };
  },

  /** The gateway, which routes by interface name. */
  v2({ path, param, token }) {
    return { headers: { "Content-Type": contentType.json, token: String(token) }, body: JSON.stringify(gatewayEnvelope(path, param)) };
  },

  /** The marketing service. */
  v3({ param, token, dataType }) {
    const headers = { "Content-Type": contentType[dataType], token: String(token), serviceChannel: "KRO" };
    return { headers, body: plainBody(param, dataType) };
  },

  /** The insurance service. */
  v4({ param, token, dataType }) {
    const headers = { "Content-Type": contentType[dataType], Authorization: `bearer ${token}` };
    return { headers, body: plainBody(param, dataType) };
  },
};

function plainBody(param: FormRecord, dataType: keyof typeof contentType): string {
  return dataType === "json" ? JSON.stringify(param) : formEncoding(param);
}
