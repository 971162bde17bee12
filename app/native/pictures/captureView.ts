import { fetchWithIdleTimeout } from "../files/fetchWithIdleTimeout";
import { toDataUrl } from "./toDataUrl";

/** The pixels of the picture per CSS pixel. It doesn't depend on this phone, because the picture may be opened on finer displays. */
const PIXEL_RATIO = 3;

/** With a larger canvas, iPhones return an empty picture. */
const MAX_PIXELS = 4096 * 4096;

/**
 * Draws an element of the page as a PNG and returns its data URL. Rejects if one of its pictures can't be loaded, for
 * example from a server that doesn't let other pages read it. Pictures within an element with `data-optional` are removed
 * instead.
 */
export async function captureView(view: HTMLElement): Promise<string> {
  const [{ toPng }] = await Promise.all([import("html-to-image"), ...Array.from(view.querySelectorAll("img"), embed)]);
  const pixelRatio = Math.min(PIXEL_RATIO, Math.sqrt(MAX_PIXELS / (view.offsetWidth * view.offsetHeight)));
  const picture = await toPng(view, { skipFonts: true, pixelRatio });
  if (picture === "data:,") throw new Error("图片生成失败");
  return picture;
}

/** Replaces the picture's address with its content. Otherwise a picture that can't be loaded would be left out without an error. */
async function embed(picture: HTMLImageElement): Promise<void> {
  const { src, dataset } = picture;
  try {
    // If the element shows a fallback, `originalSrc` is the address of the original picture, which may load this time.
    if (dataset.originalSrc) await load(picture, dataset.originalSrc).catch(() => load(picture, src));
    else await load(picture, src);
  } catch (error) {
    if (!picture.closest("[data-optional]")) throw error;
    picture.remove();
  }
}

async function load(picture: HTMLImageElement, address: string): Promise<void> {
  picture.src = address.startsWith("data:") ? address : await toDataUrl(await fetchPicture(address));
  // iPhones would leave out pictures that they decode asynchronously.
  picture.decoding = "sync";
  await picture.decode();
}

async function fetchPicture(address: string): Promise<Blob> {
  // Ignores the browser's cache. A cached reply may lack the CORS headers, which are needed for reading a picture, but not for showing it.
  const reply = await fetchWithIdleTimeout(address, { cache: "reload" });
  if (!reply.ok) throw new Error("图片读取失败");
  return reply.blob();
}
