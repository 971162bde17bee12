import { element } from "../element";
import { captureView } from "../pictures/captureView";

export interface MiniProgramContent {
  title: string;
  /** The address of the thumbnail. */
  picture: string | null;
  /** Returns the mini-program code that opens the page, as a data URL, or an error message. */
  drawCode: () => Promise<{ data?: string; msg?: string }>;
}

/** Shows the title, the thumbnail and the mini-program code of a page, and makes one picture of them. */
export class MiniProgramPicture {
  readonly view: HTMLElement;
  readonly #thumbnail: string | null;
  readonly #drawCode: MiniProgramContent["drawCode"];
  readonly #code = element("div", { className: "code" });

  constructor({ title, picture, drawCode }: MiniProgramContent) {
    this.#thumbnail = picture;
    this.#drawCode = drawCode;
    const words = element("div", {}, element("h3", { textContent: title }), element("p", { textContent: "长按识别小程序码查看详情" }));
    this.view = element("div", { className: "face" }, element("div", { className: "foot" }, words, this.#code));
  }

  /** Returns the picture as a data URL with a hint, or an error message. After an error, a button in place of the code calls `retry`. */
  async make(retry: () => void): Promise<{ data?: string; msg: string }> {
    // The thumbnail may have been removed at the last attempt.
    if (this.#thumbnail && !this.view.querySelector(".thumbnail")) this.view.prepend(thumbnailOf(this.#thumbnail));
    this.#code.replaceChildren();
    const { data: src, msg } = await this.#drawCode();
    if (src) this.#code.append(element("img", { src, alt: "小程序码" }));
    const data = src && (await captureView(this.view).catch(() => undefined));
    if (data) return { data, msg: "长按图片即可发送或保存" };
    this.#code.replaceChildren(element("button", { type: "button", textContent: "点击重试", onclick: retry }));
    return { msg: src ? "图片生成失败" : msg || "小程序码获取失败" };
  }
}

/** Returns an element that removes itself if the picture can't be loaded. */
function thumbnailOf(src: string): HTMLImageElement {
  const thumbnail = element("img", { src, className: "thumbnail", alt: "" });
  // Lets `captureView` leave out the thumbnail if the browser can show it, but not read it.
  thumbnail.dataset.optional = "";
  thumbnail.addEventListener("error", () => thumbnail.remove());
  return thumbnail;
}
