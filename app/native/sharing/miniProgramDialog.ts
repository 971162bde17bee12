import { copyButton } from "../dialogs/copyButton";
import { openDialog } from "../dialogs/modalDialog";
import { element } from "../element";
import { MiniProgramPicture, type MiniProgramContent } from "./miniProgramPicture";
import { shareSheet } from "./shareSheet";
import "./shareDialog.css";
import "./miniProgramDialog.css";

interface MiniProgramCard extends MiniProgramContent {
  /** The recipient, such as "微信好友". */
  target: string;
  /** The mini-program's page with its query, such as "pages/learn/detail?scene=x". */
  page: string;
}

/**
 * Shows a picture that the adviser can send in place of a WeChat card, which a browser can't send. It contains a scannable code
 * that opens the mini-program's page. Returns true if the phone's share sheet has sent the picture. Returns false if it was only
 * saved, because the adviser may never send it.
 */
export function showMiniProgramDialog({ target, page, ...content }: MiniProgramCard): Promise<boolean> {
  return new Promise((resolve) => {
    const end = (isShared: boolean) => {
      close();
      resolve(isShared);
    };
    const picture = new MiniProgramPicture(content);
    const card = element("div", { className: "mini-program" }, picture.view);
    const hint = element("p", { className: "hint", role: "status" });
    const send = element("button", { type: "button", className: "primary", textContent: "发送图片", disabled: true });

    const make = async () => {
      hint.textContent = "正在生成图片…";
      const { data: made, msg } = await picture.make(make);
      hint.textContent = msg;
      if (!made) return;
      // The finished picture covers the elements from which it was made, so that a long press saves all of it.
      card.append(element("img", { src: made, alt: "分享图片" }));
      send.disabled = false;
      send.addEventListener("click", () => sendPicture(made));
    };
    const sendPicture = async (made: string) => {
      send.disabled = true;
      const outcome = await shareSheet.open({ title: "", text: "", link: "", pictures: [made] });
      send.disabled = false;
      if (outcome === "shared") end(true);
      if (outcome === "refused") hint.textContent = "未能发送，请长按图片发送或保存";
    };

    const dialog = element(
      "section",
      { className: "native-share" },
      element("h2", { textContent: `分享到${target}` }),
      card,
      hint,
      element(
        "div",
        { className: "choices" },
        element("button", { type: "button", textContent: "完成", onclick: () => end(false) }),
        shareSheet.takesPictures() ? send : null,
      ),
      element("div", { className: "aside" }, copyButton("复制小程序路径", page)),
    );
    const close = openDialog({ content: dialog, label: `分享到${target}`, cancel: () => end(false) });
    void make();
  });
}
