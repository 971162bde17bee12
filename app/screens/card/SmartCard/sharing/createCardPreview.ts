import { api, env, oss, asString } from "@/common";
import type { User } from "@/common/User";
import { newUUID } from "@/native/newUUID";
import { captureView } from "@/native/pictures/captureView";
import type { ApiResult } from "@/net/call";

interface PreviewOptions {
  user: User;
  /** The element that becomes the card's picture. */
  view: HTMLElement;
  showToast: (text: string) => void;
}

/** Creates the title and picture that WeChat shows for the card. If the title can't be loaded, it is empty. */
export async function createCardPreview({ user, view, showToast }: PreviewOptions): Promise<ApiResult<{ title: string; img: string }>> {
  const [img, texts] = await Promise.all([storedPicture(view), api.searchCardShareCopywritingConfig()]);
  if (!img) return { success: false, msg: "生成图片失败" };
  if (!texts.success) showToast(texts.msg || "查询分享文案失败");
  const title = asString(texts.data?.advisiorName) ?? "";
  return { success: true, data: { title: title.replaceAll("##name##", () => user.name), img } };
}

/** Uploads the picture, because WeChat loads it from the web. Returns its address, or undefined if that fails. */
async function storedPicture(view: HTMLElement): Promise<string | undefined> {
  const { bucketname, cdn } = env.aliyun;
  const ossFile = `share/${newUUID()}.png`;
  try {
    const isStored = await api.upload({ bucketName: bucketname, sourceFile: await captureView(view), ossFile, type: "image" });
    return isStored ? oss.processed(`${cdn}/${ossFile}`, "resize,l_960/format,jpg") : undefined;
  } catch {
    return undefined;
  }
}
