import { imageCache } from "@/native/pictures/imageCache";
import type { ApiResult } from "./call";

/** A picture that a screen can't do without, asked for like a record: answers its address once it can be shown. */
export async function fetchPicture(address: string, failure: string): Promise<ApiResult<string>> {
  return (await imageCache.prefetch(address)) ? { success: true, data: address } : { success: false, msg: failure };
}
