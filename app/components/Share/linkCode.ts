import { asString } from "@/common/outsideValues";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { refusedReply } from "@/net/refusedReply";
import { qrCodePicture } from "./qrCodePicture";

/**
 * Returns a QR code for the address, as the data URL of a picture. It contains a short link from the platform, which makes
 * it easier to scan.
 */
export async function linkCode(address: string, margin?: number): Promise<ApiResult<string>> {
  const { success, param, code, msg } = await api.getShortUrl({ longUrl: address });
  const shortLink = success && asString(param);
  if (shortLink) return { success: true, data: qrCodePicture(shortLink, margin) };
  return success ? refusedReply(msg) : { success: false, code, msg };
}
