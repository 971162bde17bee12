/*
 * Cuts a rectangle out of a loaded picture, scales it down on a canvas and encodes it as a JPEG.
 */
import { element } from "../element";
import type { shownPart } from "./cropView";
import { prepareForJpeg } from "./prepareForJpeg";

export interface CutOptions {
  /** From 0 to 100. */
  quality: number;
  /** The maximum width and height in pixels. */
  largest?: number;
}

/** Returns a part of a picture as a JPEG. */
export async function croppedPart(
  picture: HTMLImageElement,
  { left, top, width, height }: ReturnType<typeof shownPart>,
  { quality, largest = Infinity }: CutOptions,
): Promise<Blob> {
  // Never enlarges. A side of 3000 with `largest` 1024 gives 0.341; the default Infinity gives 1.
  const scale = Math.min(1, largest / Math.max(width, height));
  const canvas = element("canvas", { width: Math.round(width * scale), height: Math.round(height * scale) });
  const context = canvas.getContext("2d");
  if (context) {
    // Has to come before drawing, because the white fill covers the whole canvas.
    prepareForJpeg(context);
    context.drawImage(picture, left, top, width, height, 0, 0, canvas.width, canvas.height);
  }
  // Without a context, or if encoding yields null, `cut` is null and the error below is thrown.
  const cut = context && (await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg", quality / 100)));
  if (!cut) throw new Error("图片处理失败，请换一张");
  return cut;
}
