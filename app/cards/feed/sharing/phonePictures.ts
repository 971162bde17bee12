import { oss } from "@/common";
import { readFile } from "@/native/files/readFile";
import { savePictures } from "@/native/pictures/savePictures";
import type { ApiResult } from "@/net/call";

/** Loads the pictures of an entry, and saves them in the phone's album. Never rejects. */
export const phonePictures = {
  async fetch(addresses: readonly string[]): Promise<ApiResult<Blob[]>> {
    try {
      return { success: true, data: await Promise.all(addresses.map((address) => readFile(oss.processed(address, "format,jpg")))) };
    } catch {
      return { success: false, msg: "图片获取失败，请稍后再试" };
    }
  },

  /** Returns whether the pictures were saved. The adviser may have cancelled. */
  async save(pictures: readonly Blob[], host: { showToast(msg: string): void; readonly isInFront?: boolean }): Promise<boolean> {
    try {
      return await savePictures(pictures, host);
    } catch (error) {
      host.showToast(error instanceof Error ? error.message : "");
      return false;
    }
  },
};
