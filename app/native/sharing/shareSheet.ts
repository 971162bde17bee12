import { readFile } from "../files/readFile";
import { pictureFile } from "../pictures/pictureFile";
import type { SystemShareContent } from "./SystemShareContent";

export type Outcome = "shared" | "cancelled" | "refused";

/** The phone's share sheet. The outcome is "refused" if the browser has none, or if the last tap was too long ago. */
export const shareSheet = {
  async open(content: SystemShareContent): Promise<Outcome> {
    if (!navigator.share) return "refused";
    try {
      await navigator.share(await shareData(content));
      return "shared";
    } catch (error) {
      return error instanceof DOMException && error.name === "AbortError" ? "cancelled" : "refused";
    }
  },

  takesPictures: (): boolean => navigator.canShare?.({ files: [new File([], "1.png", { type: "image/png" })] }) ?? false,
};

async function shareData({ title, text, link, pictures }: SystemShareContent): Promise<ShareData> {
  // Many Android apps ignore the title, so the text contains it, too, unless both are the same.
  if (link) return { title, text: [...new Set([title, text])].filter(Boolean).join("\n"), url: link };
  const contents = await Promise.all(pictures.map((picture) => (typeof picture === "string" ? readFile(picture) : picture)));
  return {
    // An empty text is left out, because some apps accept either a text or files, but not both.
    text: text || undefined,
    files: contents.map((picture, index) => pictureFile(picture, String(index + 1))),
  };
}
