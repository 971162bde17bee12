import { showMiniProgramDialog } from "./miniProgramDialog";
import type { MiniProgramContent } from "./miniProgramPicture";
import { openShareSheet } from "./openShareSheet";
import type { ShareContent } from "./ShareContent";
import type { Outcome } from "./shareSheet";

/** Told once the share has ended: `code` is 200 when it took place. */
type Completion = (code: number, message: string) => void;

const targets: Record<number, string> = { 0: "QQ", 2: "微信好友", 3: "朋友圈", 6: "短信" };

/**
 * Sharing. The phone's own share sheet takes what is shared to the other apps; where the browser has none,
 * a dialog shows it, to be passed on by hand.
 */
export const UMShareModule = {
  /** The keys of other apps have no use here: the phone's share sheet knows these apps by itself. */
  configUSharePlatforms(_keys: object): void {},

  /** A link card; with nothing but a picture, that picture. */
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

  /** The card of a mini-program. Its page has no web address: `drawCode` makes the code that opens it. */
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

async function deliver(content: ShareContent, platform: number, done?: Completion): Promise<void> {
  report(await openShareSheet(content, { heading: `分享到${nameOf(platform)}` }), done);
}

function report(outcome: Outcome, done?: Completion): void {
  if (outcome === "cancelled") done?.(0, "分享已取消");
  else done?.(200, "");
}
