import { asString } from "@/common/asString";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { refusedReply } from "@/net/refusedReply";
import { qrCodePicture } from "./qrCodePicture";

/** The picture of the QR code that opens an address, as a data address. The platform's short form of it makes a code that is easy to read. */
export async function linkCode(address: string, margin?: number): Promise<ApiResult<string>> {
  const { success, param, code, msg } = await api.getShortUrl({ longUrl: address });
  const shortLink = success && asString(param);
  if (shortLink) return { success: true, data: qrCodePicture(shortLink, margin) };
  return success ? refusedReply(msg) : { success: false, code, msg };
}
