import { fetchWithIdleTimeout } from "../files/fetchWithIdleTimeout";
import { toDataUrl } from "./toDataUrl";

/** Device pixels to one of the layout: the picture may come to a finer screen than the one it was made on. */
const FINENESS = 3;

/** iPhones make an empty picture of a larger canvas. */
const MAX_PIXELS = 4096 * 4096;

/**
 * Draws a view as a PNG, as it stands on the page, and returns its data address. Rejects if one of its pictures can't be
 * loaded, for example from a server that doesn't let other pages read it. Pictures within an element with `data-optional`
 * are removed instead.
 */
export async function captureView(view: HTMLElement): Promise<string> {
  const [{ toPng }] = await Promise.all([import("html-to-image"), ...Array.from(view.querySelectorAll("img"), embed)]);
  const pixelRatio = Math.min(FINENESS, Math.sqrt(MAX_PIXELS / (view.offsetWidth * view.offsetHeight)));
  const picture = await toPng(view, { skipFonts: true, pixelRatio });
  if (picture === "data:,") throw new Error("图片生成失败");
  return picture;
}

/** Puts the picture itself in the place of its address: one that can't be fetched would be left out without a word. */
async function embed(picture: HTMLImageElement): Promise<void> {
  const { src, dataset } = picture;
  try {
    // A fallback shows for a picture that couldn't be loaded, but may be available by now.
    if (dataset.missing) await load(picture, dataset.missing).catch(() => load(picture, src));
    else await load(picture, src);
  } catch (error) {
    if (!picture.closest("[data-optional]")) throw error;
    picture.remove();
  }
}

async function load(picture: HTMLImageElement, address: string): Promise<void> {
  picture.src = address.startsWith("data:") ? address : await toDataUrl(await fetchPicture(address));
  // An iPhone doesn't wait for pictures that it may decode later: they would be missing.
  picture.decoding = "sync";
  await picture.decode();
}

async function fetchPicture(address: string): Promise<Blob> {
  // What the browser kept of a picture that was only shown may lack the server's leave to read it.
  const reply = await fetchWithIdleTimeout(address, { cache: "reload" });
  if (!reply.ok) throw new Error("图片读取失败");
  return reply.blob();
}
