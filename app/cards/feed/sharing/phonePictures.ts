import { md5Utils, oss } from "@/common";
import { localFiles } from "@/native/localFiles";
import { permissions } from "@/native/permissions";
import { saveImage } from "@/native/saveImage";

/** The whole address tells pictures apart: the last part of the path may be the same for two. */
const pathOf = (address: string) => `/pictures/img/${md5Utils.hexMD5(address)}.png`;

/** Pictures that are shared, as the phone keeps them. All reject when a picture can't be had. */
export const phonePictures = {
  async areAllowed(host: { showToast(msg: string): void }): Promise<boolean> {
    const isAllowed = await permissions.mayWriteStorage();
    if (!isAllowed) host.showToast("请开启访问相册权限");
    return isAllowed;
  },

  /** Fetches a picture once. Answers its "file://" address. */
  async keep(address: string): Promise<string> {
    const path = pathOf(address);
    const kept = `file://${path}`;
    const isKept = await localFiles.read(kept).then(
      () => true,
      () => false,
    );
    return isKept ? kept : localFiles.write(path, await localFiles.read(oss.asking(address, "format,jpg")));
  },

  /** Where the adviser finds it, too. */
  async saveToAlbum(address: string): Promise<void> {
    await saveImage(await phonePictures.keep(address), pathOf(address));
  },
};
