import { readFile } from "../files/readFile";
import { pictureFile } from "../pictures/pictureFile";
import type { ShareContent } from "./ShareContent";

export type Outcome = "shared" | "cancelled" | "refused";

/** The share sheet of the phone. It refuses where the browser has none, and when the last tap is too long ago. */
export const shareSheet = {
  async open(content: ShareContent): Promise<Outcome> {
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

async function shareData({ title, text, link, pictures }: ShareContent): Promise<ShareData> {
  // Many apps on Android ignore the title. Some cards have the same text below it.
  if (link) return { title, text: [...new Set([title, text])].filter(Boolean).join("\n"), url: link };
  const contents = await Promise.all(pictures.map((picture) => (typeof picture === "string" ? readFile(picture) : picture)));
  return {
    // An empty text would count as one more thing to send, and not every app takes two kinds.
    text: text || undefined,
    files: contents.map((picture, index) => pictureFile(picture, String(index + 1))),
  };
}
