import { env, postV2Api } from "@/common/env";
import { md5Utils } from "@/common/md5Utils";
import { objectUtils } from "@/common/objectUtils";
import { formatServerTime } from "@/common/serverTime";
import { userStorage } from "@/storage/userStorage";
import type { FormRecord } from "../call";

/**
 * Separates the token from the record, because each protocol sends it in another place. Returns the stored token if the
 * record has none.
 */
export async function extractToken({ token, ...param }: FormRecord): Promise<{ token: string | null; param: FormRecord }> {
  return { token: (token as string | null | undefined) || (await userStorage.getUserToken()), param };
}

/** Returns the body for the form services. An undefined token is left out; null is sent while nobody is signed in. */
export async function formEnvelope(record: FormRecord, token: string | null | undefined): Promise<object> {
  const { page, param } = extractPage(record);
  const sign = paramSignature(param, await userStorage.getUserAppKey());
  return { token, ...page, orderBy: param.orderBy, param, sign };
}

/** Returns the body for the gateway. The open interfaces have their own key pair for the signature. */
export function gatewayEnvelope(prefix: string, { interfaceName, ...record }: FormRecord): object {
  const { appKey, secret } = prefix === postV2Api.openapi ? env.openApiConfig : env.kro.config;
  const { page, param } = extractPage(record);
  const data = page ? { ...param, start: page.pageNo, limit: page.pageSize } : param;
  const envelope = {
    name: String(interfaceName),
    app_key: appKey,
    data: encodeURIComponent(JSON.stringify(data)),
    timestamp: formatServerTime(),
    version: "",
    access_token: "",
  };
  return { ...envelope, sign: envelopeSignature(envelope, secret) };
}

/** Separates `pageNo` and `pageSize` from the other parameters if both are 1 or higher. */
function extractPage(record: FormRecord): { page?: { pageNo: unknown; pageSize: unknown }; param: FormRecord } {
  const { pageNo, pageSize, ...param } = record;
  return Number(pageNo) >= 1 && Number(pageSize) > 0 ? { page: { pageNo, pageSize }, param } : { param: record };
}

/** Signs a form's parameters with the adviser's app key. If there is no key, the server expects "null" in its place. */
export function paramSignature(param: object, appKey: string | null): string {
  return md5Utils.hexMD5(`${JSON.stringify(param)},${appKey ? objectUtils.base64Decode(appKey) : "null"}`);
}

/** Returns the signature of a gateway envelope. It is the digest of the fields, sorted by name, with the secret before and after them. */
export function envelopeSignature(envelope: Record<string, string>, secret: string): string {
  const fields = Object.keys(envelope).toSorted();
  return md5Utils.hexMD5(secret + fields.map((name) => name + envelope[name]).join("") + secret).toUpperCase();
}
