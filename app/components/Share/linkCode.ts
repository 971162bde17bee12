import { textOf } from "@/common/textOf";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { qrCodePicture } from "./qrCodePicture";

/** The picture of the QR code that opens an address, as a data address. The platform's short form of it makes a code that is easy to read. */
export async function linkCode(address: string): Promise<ApiResult<string>> {
  const { success, param, msg } = await api.getShortUrl({ longUrl: address });
  const shortLink = success && textOf(param);
  return shortLink ? { success: true, data: qrCodePicture(shortLink) } : { success: false, msg };
}
