import { api, env } from "@/common";
import { readFile } from "@/native/files/readFile";
import { newUUID } from "@/native/newUUID";
import { photoCopies } from "@/native/pictures/photoCopies";
import type { ApiResult } from "@/net/call";

/** The length of a data URL, in characters, above which its picture is uploaded. Smaller pictures, such as ornaments, stay in the text. */
const MAX_EMBEDDED_URL_LENGTH = 30_000;

/** SVGs stay in the text, too, because they would be uploaded as JPEGs, which aren't transparent and blur when enlarged. */
const isLarge = (address: string) => address.length > MAX_EMBEDDED_URL_LENGTH && /^data:image\/(?!svg)/.test(address);

/** Returns true for addresses that can be read only on this phone, or only in the app from which the picture was copied. */
const isUnreadable = (address: string) => /^(blob|content|file|webkit-fake-url):/i.test(address);

const unreadable = { success: false, msg: "有图片无法读取，请删除后重新添加", unsaved: "surely" } as const;
const notUploaded = { success: false, msg: "图片上传失败，请重试", unsaved: "surely" } as const;

/** Uploads the pictures that an adviser has pasted into an article. */
export class PastedPictures {
  /**
   * The web addresses of uploaded pictures, by their data URLs. A second attempt to save reuses them, so that it results in
   * the same text.
   */
  readonly #addresses = new Map<string, string>();

  /** Uploads the large pictures, and returns the article with their new addresses. Fails if a picture can't be read or uploaded. */
  async upload(html: string): Promise<ApiResult<string>> {
    const { body } = new DOMParser().parseFromString(html, "text/html");
    const pictures = [...body.querySelectorAll("img")].map((picture) => ({ picture, address: picture.getAttribute("src") ?? "" }));
    if (pictures.some(({ address }) => isUnreadable(address))) return unreadable;
    const large = pictures.filter(({ address }) => isLarge(address));
    for (const { picture, address } of large) {
      // One at a time, because some phones don't have enough memory for several large photos.
      const { data, ...reply } = await this.#uploadOnce(address);
      if (!data) return reply;
      picture.src = data;
    }
    return { success: true, data: large.length > 0 ? body.innerHTML : html };
  }

  async #uploadOnce(embedded: string): Promise<ApiResult<string>> {
    const known = this.#addresses.get(embedded);
    if (known) return { success: true, data: known };
    const photo = await readFile(embedded)
      .then(photoCopies)
      .catch(() => undefined);
    if (!photo) return unreadable;
    const address = await uploadPhoto(photo.whole);
    if (!address) return notUploaded;
    this.#addresses.set(embedded, address);
    return { success: true, data: address };
  }
}

async function uploadPhoto(photo: Blob): Promise<string | undefined> {
  const { bucketname, cdn, path } = env.aliyun;
  const ossFile = `${path.html}/${newUUID()}.jpg`;
  const sourceFile = URL.createObjectURL(photo);
  const isStored = await api.uploadFile({ bucketName: bucketname, sourceFile, ossFile, type: "image" });
  URL.revokeObjectURL(sourceFile);
  return isStored ? `${cdn}/${ossFile}` : undefined;
}
