import { LARGEST_PHOTO } from "./loadPicture";
import type { PhotoAnswer, PhotoCopies } from "./photoCopies";
import { prepareForJpeg } from "./prepareForJpeg";

/** The shorter side of the small copy in pixels: a quarter of a phone's width on the finest displays. */
const TILE_SIDE = 320;

addEventListener("message", async ({ data, ports }: MessageEvent<Blob>) => {
  const port = ports[0]!;
  const answer = (copies: PhotoAnswer) => port.postMessage(copies);
  try {
    answer(await copiesOf(data));
  } catch (error) {
    answer({ error: String(error) });
  }
});

async function copiesOf(photo: Blob): Promise<PhotoCopies> {
  const picture = await createImageBitmap(photo);
  const whole = scaledCopy(picture, LARGEST_PHOTO / Math.max(picture.width, picture.height));
  picture.close();
  const small = scaledCopy(whole, TILE_SIDE / Math.min(whole.width, whole.height));
  return { whole: await asJpeg(whole, 0.9), small: await asJpeg(small, 0.8) };
}

/** Returns a scaled copy, which is never larger than the picture. */
function scaledCopy(picture: ImageBitmap | OffscreenCanvas, requestedScale: number): OffscreenCanvas {
  const scale = Math.min(1, requestedScale);
  const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
  const context = canvas.getContext("2d")!;
  prepareForJpeg(context);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas;
}

const asJpeg = (canvas: OffscreenCanvas, quality: number) => canvas.convertToBlob({ type: "image/jpeg", quality });
