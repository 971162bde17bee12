import { md5Utils, oss } from "@/common";
import { localFiles } from "@/native/files/localFiles";
import { permissions } from "@/native/permissions";
import { saveImage } from "@/native/pictures/saveImage";
import type { ApiResult } from "@/net/call";

/** The whole address tells pictures apart: the last part of the path may be the same for two. */
const pathOf = (address: string) => `/pictures/img/${md5Utils.hexMD5(address)}.png`;

/** Fetches a picture once. Answers its "file://" address, or rejects. */
async function keep(address: string): Promise<string> {
  const path = pathOf(address);
  const kept = `file://${path}`;
  const isKept = await localFiles.read(kept).then(
    () => true,
    () => false,
  );
  return isKept ? kept : localFiles.write(path, await localFiles.read(oss.asking(address, "format,jpg")));
}

/** Pictures that are shared, as the phone keeps them. What can't be had is told like a server's refusal. */
export const phonePictures = {
  async areAllowed(host: { showToast(msg: string): void }): Promise<boolean> {
    const isAllowed = await permissions.mayWriteStorage();
    if (!isAllowed) host.showToast("请开启访问相册权限");
    return isAllowed;
  },

  /** Brings the picture's "file://" address. */
  async keep(address: string): Promise<ApiResult<string>> {
    try {
      return { success: true, data: await keep(address) };
    } catch {
      return { success: false, msg: "图片获取失败，请稍后再试" };
    }
  },

  /** Where the adviser finds them, too: one after the other, so that they lie in the album in their order. */
  async saveToAlbum(addresses: readonly string[]): Promise<ApiResult<undefined>> {
    try {
      for (const address of addresses) await saveImage(await keep(address), pathOf(address));
      return { success: true };
    } catch {
      return { success: false, msg: "图片保存失败，请稍后再试" };
    }
  },
};
