import { element } from "../element";

/** The longest side of a photo in pixels. Larger photos are reduced, because they would be slow to crop and to send. */
export const LARGEST_PHOTO = 2248;

/** Rejects if the file isn't a picture. The caller has to revoke the address of the returned element. */
export async function loadPicture(file: Blob): Promise<HTMLImageElement> {
  const picture = element("img", { src: URL.createObjectURL(file), alt: "", draggable: false });
  try {
    await picture.decode();
    // An SVG may have no size.
    if (!picture.naturalWidth) throw new Error("No size");
  } catch (cause) {
    URL.revokeObjectURL(picture.src);
    throw new Error("图片无法读取，请换一张", { cause });
  }
  return picture;
}
