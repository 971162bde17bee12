import { imageCache } from "@/native/pictures/imageCache";
import type { ApiResult } from "./call";

/** Loads a picture for a `Query`. Returns its address once it can be shown. */
export async function fetchPicture(address: string, failure: string): Promise<ApiResult<string>> {
  return (await imageCache.prefetch(address)) ? { success: true, data: address } : { success: false, msg: failure };
}
