import { element } from "../element";

/** A phone's photo may be too large to be moved about or sent. In pixels, of the longer side. */
export const LARGEST_PHOTO = 2248;

/** Rejects for a file that is no picture. The picture's own address is good until it is revoked. */
export async function loadPicture(file: Blob): Promise<HTMLImageElement> {
  const picture = element("img", { src: URL.createObjectURL(file), alt: "", draggable: false });
  try {
    await picture.decode();
    // A drawing may have no size of its own.
    if (!picture.naturalWidth) throw new Error("No size");
  } catch (cause) {
    URL.revokeObjectURL(picture.src);
    throw new Error("图片无法读取，请换一张", { cause });
  }
  return picture;
}
