import { api, env, oss, asString } from "@/common";
import type { User } from "@/common/User";
import { newUUID } from "@/native/newUUID";
import { captureView } from "@/native/pictures/captureView";
import type { ApiResult } from "@/net/call";

interface Wish {
  user: User;
  /** What becomes the card's picture. */
  view: HTMLElement;
  showToast: (text: string) => void;
}

/** What WeChat shows of the card that opens the adviser's page in the mini-program. It goes without a title rather than not at all. */
export async function createCardPreview({ user, view, showToast }: Wish): Promise<ApiResult<{ title: string; img: string }>> {
  const [img, texts] = await Promise.all([storedPicture(view), api.searchCardShareCopywritingConfig()]);
  if (!img) return { success: false, msg: "生成图片失败" };
  if (!texts.success) showToast(texts.msg || "查询分享文案失败");
  const title = asString(texts.data?.advisiorName) ?? "";
  return { success: true, data: { title: title.replaceAll("##name##", () => user.name), img } };
}

/** WeChat takes a card's picture from the web. Answers its address, or nothing when there is no picture or it couldn't be stored. */
async function storedPicture(view: HTMLElement): Promise<string | undefined> {
  const { bucketname, cdn } = env.aliyun;
  const ossFile = `share/${newUUID()}.png`;
  try {
    const isStored = await api.upload({ bucketName: bucketname, sourceFile: await captureView(view), ossFile, type: "image" });
    return isStored ? oss.asking(`${cdn}/${ossFile}`, "resize,l_960/format,jpg") : undefined;
  } catch {
    return undefined;
  }
}
