import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { localFiles } from "@/native/files/localFiles";
import { newUUID } from "@/native/newUUID";
import { permissions } from "@/native/permissions";
import { pictureOfView } from "@/native/pictures/pictureOfView";
import { downloadDirectory, saveImage } from "@/native/pictures/saveImage";
import { ShareUtil } from "@/native/sharing/ShareUtil";

interface Host {
  showLoading(): void;
  hideLoading(): void;
  showToast(text: string): void;
}

/** Turns views into pictures, for the album or for WeChat. */
export class ViewPictures {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  async save(view: HTMLElement | null): Promise<boolean> {
    const saved = await this.#take(view, (picture, path) => saveImage(picture, path));
    this.#host.showToast(saved ? "保存成功" : "保存失败");
    return saved !== undefined;
  }

  async share(view: HTMLElement | null, target: WechatTarget): Promise<boolean> {
    const kept = await this.#take(view, async (picture, path) => localFiles.write(path, await localFiles.read(picture)));
    if (!kept) this.#host.showToast("分享失败");
    else if (target === "微信好友") ShareUtil.shareImagesToFriends("", [kept]);
    else ShareUtil.shareImagesToWechatCircle("", [kept]);
    return kept !== undefined;
  }

  /** Answers the file's address, or nothing when there is no picture. */
  async #take(view: HTMLElement | null, keep: (picture: string, path: string) => Promise<string>): Promise<string | undefined> {
    this.#host.showLoading();
    try {
      if (!view || !(await permissions.mayWriteStorage())) return undefined;
      return await keep(await pictureOfView(view), `${downloadDirectory}/${newUUID()}.png`);
    } catch {
      return undefined;
    } finally {
      this.#host.hideLoading();
    }
  }
}
