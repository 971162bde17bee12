import { copyButton } from "../dialogs/copyButton";
import { openDialog } from "../dialogs/modalDialog";
import { element } from "../element";
import { toDataUrl } from "../pictures/toDataUrl";
import { shareSheet } from "./shareSheet";
import type { SystemShareContent } from "./SystemShareContent";
import "./shareDialog.css";

export interface ShareDialogTexts {
  heading: string;
  /** Shown below the pictures. */
  hint?: string;
  confirm?: string;
}

/** Shows the content, for the adviser to send by hand. Returns whether they have confirmed the dialog. */
export function showShareDialog(content: SystemShareContent, texts: ShareDialogTexts): Promise<boolean> {
  const { title, text, link, pictures } = content;
  const { heading, hint = "长按图片即可发送或保存", confirm = canOpenSheet(content) ? "去分享" : "完成" } = texts;
  return new Promise((resolve) => {
    const images = pictures.map(pictureOf);
    const answer = (isConfirmed: boolean) => () => {
      close();
      images.forEach(({ src }, index) => typeof pictures[index] !== "string" && URL.revokeObjectURL(src));
      resolve(isConfirmed);
    };
    const section = element(
      "section",
      { className: "native-share" },
      element("h2", { textContent: heading }),
      element(
        "div",
        { className: link ? "card" : "card pictures" },
        element(
          "div",
          { className: "words" },
          title ? element("h3", { textContent: title }) : null,
          text ? element("p", { textContent: text }) : null,
        ),
        ...images,
      ),
      copyRowOrHint({ link, text, pictures }, hint),
      element(
        "div",
        { className: "choices" },
        element("button", { type: "button", textContent: "取消", onclick: answer(false) }),
        element("button", { type: "button", className: "primary", textContent: confirm, onclick: answer(true) }),
      ),
    );
    const close = openDialog({ content: section, label: heading, cancel: answer(false) });
  });
}

/** Returns whether the phone has a share sheet for this content. It may still require another tap. */
const canOpenSheet = ({ link, pictures }: SystemShareContent): boolean =>
  link || pictures.length === 0 ? Boolean(navigator.share) : shareSheet.takesPictures();

function pictureOf(picture: Blob | string): HTMLImageElement {
  const image = element("img", { alt: "分享图片" });
  // A picture that can't be loaded is left out, because a link can also be shared without its thumbnail.
  image.addEventListener("error", () => image.remove());
  if (typeof picture === "string") image.src = picture;
  else if (shareSheet.takesPictures()) image.src = URL.createObjectURL(picture);
  else {
    // The browsers inside other apps have no share sheet, and can't save a picture with a "blob:" address. Other browsers
    // don't get a data URL, because it takes more memory.
    toDataUrl(picture).then(
      (address) => (image.src = address),
      () => image.remove(),
    );
  }
  return image;
}

function copyRowOrHint({ link, text, pictures }: Pick<SystemShareContent, "link" | "text" | "pictures">, hint: string): HTMLElement {
  if (link) return copyRow(link, "复制链接");
  if (pictures.length === 0) return copyRow(text, "复制文字", "复制后粘贴即可发送");
  return element("p", { className: "hint", textContent: hint });
}

const copyRow = (text: string, name: string, shown = text) =>
  element("div", { className: "link" }, element("span", { textContent: shown }), copyButton(name, text));
