import { copyButton } from "../dialogs/copyButton";
import { openDialog } from "../dialogs/modalDialog";
import { element } from "../element";
import { localFiles } from "../files/localFiles";
import type { ShareContent } from "./ShareContent";
import "./shareDialog.css";

/** Shows what is shared, and with whom, for the adviser to pass on by hand. Answers whether they went on. */
export function showShareDialog({ target, title, text, link, pictures }: ShareContent): Promise<boolean> {
  return new Promise((resolve) => {
    const answer = (isShared: boolean) => () => {
      close();
      resolve(isShared);
    };
    const content = element(
      "section",
      { className: "native-share" },
      element("h2", { textContent: `分享到${target}` }),
      element(
        "div",
        { className: link ? "card" : "card pictures" },
        element(
          "div",
          { className: "words" },
          title ? element("h3", { textContent: title }) : null,
          text ? element("p", { textContent: text }) : null,
        ),
        ...pictures.map(pictureOf),
      ),
      wayTo({ link, text, pictures }),
      element(
        "div",
        { className: "choices" },
        element("button", { type: "button", textContent: "取消", onclick: answer(false) }),
        element("button", { type: "button", className: "primary", textContent: "完成", onclick: answer(true) }),
      ),
    );
    const close = openDialog({ content, label: `分享到${target}`, cancel: answer(false) });
  });
}

function pictureOf(address: string): HTMLImageElement {
  const picture = element("img", { alt: "分享图片" });
  // A thumbnail that can't be had leaves the card as it is without one.
  picture.addEventListener("error", () => picture.remove());
  localFiles.addressToShow(address).then(
    (shown) => (picture.src = shown),
    () => picture.remove(),
  );
  return picture;
}

function wayTo({ link, text, pictures }: Pick<ShareContent, "link" | "text" | "pictures">): HTMLElement {
  if (link) return copyRow(link, "复制链接");
  if (pictures.length === 0) return copyRow(text, "复制文字", "复制后粘贴即可发送");
  return element("p", { className: "hint", textContent: "长按图片即可发送或保存" });
}

const copyRow = (text: string, name: string, shown = text) =>
  element("div", { className: "link" }, element("span", { textContent: shown }), copyButton(name, text));
