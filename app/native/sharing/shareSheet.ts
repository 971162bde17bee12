import { localFiles } from "../files/localFiles";
import type { ShareContent } from "./ShareContent";

export type Outcome = "shared" | "cancelled" | "refused";

/** The share sheet of the phone. It refuses where the browser has none, and when the last tap is too long ago. */
export const shareSheet = {
  async open(content: Omit<ShareContent, "target">): Promise<Outcome> {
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

async function shareData({ title, text, link, pictures }: Omit<ShareContent, "target">): Promise<ShareData> {
  if (link) return { title, text, url: link };
  const contents = await Promise.all(pictures.map(localFiles.read));
  return {
    // An empty text would count as one more thing to send, and not every app takes two kinds.
    text: text || undefined,
    files: contents.map(
      (picture, index) => new File([picture], `${index + 1}.${picture.type.split("/")[1] ?? "png"}`, { type: picture.type }),
    ),
  };
}
