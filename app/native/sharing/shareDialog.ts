import { copyButton } from "../dialogs/copyButton";
import { openDialog } from "../dialogs/modalDialog";
import { element } from "../element";
import type { ShareContent } from "./ShareContent";
import "./shareDialog.css";

export interface ShareDialogTexts {
  heading: string;
  /** Below the pictures. */
  hint?: string;
  confirm?: string;
}

/** Shows what is shared, for the adviser to pass on by hand. Returns whether they have confirmed. */
export function showShareDialog({ title, text, link, pictures }: ShareContent, texts: ShareDialogTexts): Promise<boolean> {
  const { heading, hint = "长按图片即可发送或保存", confirm = "完成" } = texts;
  return new Promise((resolve) => {
    const addresses = pictures.map((picture) => (typeof picture === "string" ? picture : URL.createObjectURL(picture)));
    const answer = (isConfirmed: boolean) => () => {
      close();
      addresses.forEach((address, index) => address !== pictures[index] && URL.revokeObjectURL(address));
      resolve(isConfirmed);
    };
    const content = element(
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
        ...addresses.map(pictureOf),
      ),
      wayTo({ link, text, pictures }, hint),
      element(
        "div",
        { className: "choices" },
        element("button", { type: "button", textContent: "取消", onclick: answer(false) }),
        element("button", { type: "button", className: "primary", textContent: confirm, onclick: answer(true) }),
      ),
    );
    const close = openDialog({ content, label: heading, cancel: answer(false) });
  });
}

function pictureOf(src: string): HTMLImageElement {
  const picture = element("img", { src, alt: "分享图片" });
  // A thumbnail that can't be had leaves the card as it is without one.
  picture.addEventListener("error", () => picture.remove());
  return picture;
}

function wayTo({ link, text, pictures }: Pick<ShareContent, "link" | "text" | "pictures">, hint: string): HTMLElement {
  if (link) return copyRow(link, "复制链接");
  if (pictures.length === 0) return copyRow(text, "复制文字", "复制后粘贴即可发送");
  return element("p", { className: "hint", textContent: hint });
}

const copyRow = (text: string, name: string, shown = text) =>
  element("div", { className: "link" }, element("span", { textContent: shown }), copyButton(name, text));
