import { copyButton } from "./copyButton";
import { element } from "./element";
import { localFiles } from "./localFiles";
import { openDialog } from "./modalDialog";
import { pictureOfView } from "./pictureOfView";
import { shareSheet } from "./shareSheet";
import "./shareDialog.css";
import "./miniProgramDialog.css";

export interface MiniProgramCard {
  /** With whom: "微信好友". */
  target: string;
  title: string;
  /** The address of its thumbnail. */
  picture: string | null;
  /** The mini-program's page with its query: "pages/learn/detail?scene=x". */
  page: string;
  /** Answers the picture of the code that opens the page, as a data address, or why there is none. */
  drawCode: () => Promise<{ data?: string; msg?: string }>;
}

/**
 * Only WeChat itself can make a mini-program's card. This one is a picture with the code of its page, for the
 * adviser to pass on. Answers whether the phone's share sheet took it: where a saved picture goes nobody knows.
 */
export function showMiniProgramDialog({ target, title, picture, page, drawCode }: MiniProgramCard): Promise<boolean> {
  return new Promise((resolve) => {
    const answer = (isShared: boolean) => () => {
      close();
      resolve(isShared);
    };
    const thumbnail = picture ? thumbnailOf(picture) : null;
    const code = element("div", { className: "code" });
    const face = element(
      "div",
      { className: "face" },
      thumbnail,
      element(
        "div",
        { className: "foot" },
        element("div", {}, element("h3", { textContent: title }), element("p", { textContent: "长按识别小程序码查看详情" })),
        code,
      ),
    );
    const card = element("div", { className: "mini-program" }, face);
    const hint = element("p", { className: "hint", role: "status" });
    const send = element("button", { type: "button", className: "primary", textContent: "发送图片", disabled: true });

    const make = async () => {
      hint.textContent = "正在生成图片…";
      code.replaceChildren();
      const { data, msg } = await drawCode();
      if (!data) return offerRetry(msg || "小程序码获取失败");
      code.replaceChildren(element("img", { src: data, alt: "小程序码" }));
      try {
        show(await pictureOfView(face).catch(() => withoutThumbnail()));
      } catch {
        offerRetry("图片生成失败");
      }
    };
    /** A thumbnail that may be seen but not read would keep the whole picture from being made. */
    const withoutThumbnail = () => {
      thumbnail?.remove();
      return pictureOfView(face);
    };
    const offerRetry = (reason: string) => {
      hint.textContent = reason;
      code.replaceChildren(element("button", { type: "button", textContent: "点击重试", onclick: make }));
    };
    const show = (made: string) => {
      hint.textContent = "长按图片即可发送或保存";
      // Lies over what it was made of, so that a long press meets the whole.
      card.append(element("img", { src: made, alt: "分享图片" }));
      send.disabled = false;
      send.addEventListener("click", async () => {
        const outcome = await shareSheet.open({ title: "", text: "", link: "", pictures: [made] });
        if (outcome === "shared") answer(true)();
        else if (outcome === "refused") hint.textContent = "未能发送，请长按图片发送或保存";
      });
    };

    const content = element(
      "section",
      { className: "native-share" },
      element("h2", { textContent: `分享到${target}` }),
      card,
      hint,
      element(
        "div",
        { className: "choices" },
        element("button", { type: "button", textContent: "完成", onclick: answer(false) }),
        shareSheet.takesPictures() ? send : null,
      ),
      element("div", { className: "aside" }, copyButton("复制路径", page)),
    );
    const close = openDialog({ content, label: `分享到${target}`, cancel: answer(false) });
    void make();
  });
}

/** One that can't be had leaves no place behind. */
function thumbnailOf(address: string): HTMLImageElement {
  const thumbnail = element("img", { className: "thumbnail", alt: "" });
  thumbnail.addEventListener("error", () => thumbnail.remove());
  localFiles.addressToShow(address).then(
    (shown) => (thumbnail.src = shown),
    () => thumbnail.remove(),
  );
  return thumbnail;
}
