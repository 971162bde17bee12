import { env, postV2Api } from "@/common/env";
import { md5Utils } from "@/common/md5Utils";
import { objectUtils } from "@/common/objectUtils";
import { formatServerTime } from "@/common/serverTime";
import { userStorage } from "@/storage/userStorage";
import type { FormRecord } from "../call";

/** The token that a caller names wins over the stored one. Each protocol has its own place for it, outside the record. */
export async function takeToken({ token, ...param }: FormRecord): Promise<{ token: string | null; param: FormRecord }> {
  return { token: (token as string | null | undefined) || (await userStorage.getUserToken()), param };
}

/** What the form services expect. An undefined token is left out; null goes along while nobody is signed in. */
export async function formEnvelope(record: FormRecord, token: string | null | undefined): Promise<object> {
  const { page, param } = takePage(record);
  const sign = paramSignature(param, await userStorage.getUserAppKey());
  return { token, ...page, orderBy: param.orderBy, param, sign };
}

/** What the gateway expects. The open interfaces are signed with a key pair of their own. */
export function gatewayEnvelope(prefix: string, { interfaceName, ...record }: FormRecord): object {
  const { appKey, secret } = prefix === postV2Api.openapi ? env.openApiConfig : env.kro.config;
  const { page, param } = takePage(record);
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

/** Without a page number from 1 or a page size the two fields are ordinary parameters. */
function takePage(record: FormRecord): { page?: { pageNo: unknown; pageSize: unknown }; param: FormRecord } {
  const { pageNo, pageSize, ...param } = record;
  return Number(pageNo) >= 1 && Number(pageSize) > 0 ? { page: { pageNo, pageSize }, param } : { param: record };
}

/** Signs a form's parameters with the adviser's app key, as the server does: "null" stands for a missing key. */
export function paramSignature(param: object, appKey: string | null): string {
  return md5Utils.hexMD5(`${JSON.stringify(param)},${appKey ? objectUtils.base64Decode(appKey) : "null"}`);
}

/** Signs a gateway envelope: its fields by name in ascending order, between the secret twice. */
export function envelopeSignature(envelope: Record<string, string>, secret: string): string {
  const fields = Object.keys(envelope).toSorted();
  return md5Utils.hexMD5(secret + fields.map((name) => name + envelope[name]).join("") + secret).toUpperCase();
}
