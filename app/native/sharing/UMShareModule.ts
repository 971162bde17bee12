import { showMiniProgramDialog } from "./miniProgramDialog";
import type { MiniProgramContent } from "./miniProgramPicture";
import { openShareSheet } from "./openShareSheet";
import type { Outcome } from "./shareSheet";
import type { SystemShareContent } from "./SystemShareContent";

/** Called when the share has ended. `code` is 200 if it took place. */
type Completion = (code: number, message: string) => void;

const targets: Record<number, string> = { 0: "QQ", 2: "微信好友", 3: "朋友圈", 6: "短信" };

/** Shares to other apps by the phone's share sheet. Without one, a dialog shows the content, for the adviser to send by hand. */
export const UMShareModule = {
  /** Does nothing, because the phone's share sheet needs no keys of other apps. */
  configUSharePlatforms(_keys: object): void {},

  /** Shares a link or, if there is only a picture, the picture. */
  share(
    text: string | null,
    picture: Blob | string | null,
    link: string | null,
    title: string | null,
    platform: number,
    done?: Completion,
  ): void {
    const content = { text: text ?? "", title: title ?? "", link: link ?? "", pictures: picture ? [picture] : [] };
    void deliver(content, platform, done);
  },

  /** Shares a page of a mini-program. The page has no web address, so `drawCode` provides a mini-program code that opens it. */
  shareMin(
    _text: string,
    picture: string | null,
    page: string,
    title: string,
    platform: number,
    _miniProgram: string,
    done: Completion,
    drawCode: MiniProgramContent["drawCode"],
  ): void {
    const card = { target: nameOf(platform), title, picture, page, drawCode };
    void showMiniProgramDialog(card).then((isShared) => report(isShared ? "shared" : "cancelled", done));
  },

  shareImages(text: string, pictures: Blob[], platform: number, done?: Completion): void {
    void deliver({ text, title: "", link: "", pictures }, platform, done);
  },
};

const nameOf = (platform: number) => targets[platform] ?? "好友";

async function deliver(content: SystemShareContent, platform: number, done?: Completion): Promise<void> {
  report(await openShareSheet(content, { heading: `分享到${nameOf(platform)}` }), done);
}

function report(outcome: Outcome, done?: Completion): void {
  if (outcome === "cancelled") done?.(0, "分享已取消");
  else done?.(200, "");
}
