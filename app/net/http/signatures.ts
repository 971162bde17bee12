import { md5Utils } from "@/common/md5Utils";
import { objectUtils } from "@/common/objectUtils";

/** Signs a form's parameters with the adviser's app key, as the server does: "null" stands for a missing key. */
export function paramSignature(param: object, appKey: string | null): string {
  return md5Utils.hexMD5(`${JSON.stringify(param)},${appKey ? objectUtils.base64Decode(appKey) : "null"}`);
}

/** Signs a gateway envelope: its fields by name in ascending order, between the secret twice. */
export function envelopeSignature(envelope: Record<string, string>, secret: string): string {
  const fields = Object.keys(envelope).toSorted();
  return md5Utils.hexMD5(secret + fields.map((name) => name + envelope[name]).join("") + secret).toUpperCase();
}
