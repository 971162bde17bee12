import { fetchMoving } from "../files/fetchMoving";
import { dataAddressOf } from "./dataAddressOf";

/** Device pixels to one of the layout: the picture may come to a finer screen than the one it was made on. */
const FINENESS = 3;

/**
 * Draws a view as a PNG, as it stands on the page. Answers a data address; rejects when one of its pictures can't
 * be had, as from a server that doesn't let other pages read it.
 */
export async function pictureOfView(view: HTMLElement): Promise<string> {
  const [{ toPng }] = await Promise.all([import("html-to-image"), ...Array.from(view.querySelectorAll("img"), embed)]);
  return toPng(view, { skipFonts: true, pixelRatio: FINENESS });
}

/** Puts the picture itself in the place of its address: one that can't be fetched would be left out without a word. */
async function embed(picture: HTMLImageElement): Promise<void> {
  if (!picture.src.startsWith("data:")) picture.src = await dataAddressOf(await fetchPicture(picture.src));
  // An iPhone doesn't wait for pictures that it may decode later: they would be missing.
  picture.decoding = "sync";
  await picture.decode();
}

async function fetchPicture(address: string): Promise<Blob> {
  // What the browser kept of a picture that was only shown may lack the server's leave to read it.
  const reply = await fetchMoving(address, { cache: "reload" });
  if (!reply.ok) throw new Error("图片读取失败");
  return reply.blob();
}
