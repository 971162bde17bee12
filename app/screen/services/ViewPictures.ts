import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { readFile } from "@/native/files/readFile";
import { captureView } from "@/native/pictures/captureView";
import { savePictures } from "@/native/pictures/savePictures";
import { ShareUtil } from "@/native/sharing/ShareUtil";

interface Host {
  readonly isInFront: boolean;
  withLoadingView<Result>(work: () => Promise<Result>): Promise<Result>;
  showToast(text: string): void;
}

/** Turns views into pictures, for the album or for WeChat. */
export class ViewPictures {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  /** Returns whether the picture was saved. Shows no message if the adviser has cancelled. */
  async save(view: HTMLElement | null): Promise<boolean> {
    try {
      const isSaved = await savePictures([await this.#draw(view)], this.#host);
      if (isSaved) this.#host.showToast("保存成功");
      return isSaved;
    } catch {
      this.#host.showToast("保存失败");
      return false;
    }
  }

  /** Returns whether the picture was sent. Sends nothing if the adviser has gone on to another screen meanwhile. */
  async share(view: HTMLElement | null, target: WechatTarget): Promise<boolean> {
    const picture = await this.#draw(view).catch(() => undefined);
    if (!this.#host.isInFront) return false;
    if (!picture) this.#host.showToast("分享失败");
    else if (target === "微信好友") ShareUtil.shareImagesToFriends("", [picture]);
    else ShareUtil.shareImagesToWechatCircle("", [picture]);
    return picture !== undefined;
  }

  #draw(view: HTMLElement | null): Promise<Blob> {
    return this.#host.withLoadingView(async () => {
      if (!view) throw new Error("There is no view to draw");
      return readFile(await captureView(view));
    });
  }
}
