import { saveToDownloads } from "../files/saveToDownloads";
import { newUUID } from "../newUUID";
import { permissions } from "../permissions";
import { isInAndroidApp, isIOS } from "../phoneModel";
import { openShareSheet } from "../sharing/openShareSheet";
import { shareSheet } from "../sharing/shareSheet";
import { pictureFile } from "./pictureFile";

interface SaveOptions {
  /** False if the adviser has opened another screen. No share sheet may open above that screen. */
  readonly isInFront?: boolean;
}

/**
 * Saves pictures in the phone's album, in their order. Returns false if the adviser has cancelled or left. Rejects with an
 * error whose message can be shown.
 */
export async function savePictures(pictures: readonly Blob[], { isInFront = true }: SaveOptions = {}): Promise<boolean> {
  if (!(await permissions.mayWriteStorage())) throw new Error("请开启访问相册权限");
  if (isIOS() || isInAndroidApp()) return isInFront && saveByShareSheet(pictures);
  for (const picture of pictures) saveToDownloads(pictureFile(picture, newUUID()));
  return true;
}

/**
 * Saves pictures by the share sheet or, without one, by a long press. Downloads wouldn't reach the album: iPhones store them
 * among the files, and Android apps that show the page ignore them.
 */
async function saveByShareSheet(pictures: readonly Blob[]): Promise<boolean> {
  const isAvailable = shareSheet.takesPictures();
  const outcome = await openShareSheet(
    { title: "", text: "", link: "", pictures },
    { heading: "保存图片", ...(isAvailable ? { hint: "点击“保存”后，请选择“存储图像”", confirm: "保存" } : { hint: "长按图片即可保存" }) },
  );
  if (isAvailable && outcome === "refused") throw new Error("图片保存失败，请稍后再试");
  return outcome === "shared";
}
