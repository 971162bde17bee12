/**
 * Draws a view as a PNG, as it stands on the page. Answers a data address; rejects when one of its pictures can't
 * be had, as from a server that doesn't let other pages read it.
 */
export async function pictureOfView(view: HTMLElement): Promise<string> {
  const { toPng } = await import("html-to-image");
  return toPng(view, { skipFonts: true });
}
