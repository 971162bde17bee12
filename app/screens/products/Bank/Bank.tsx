/*
 * Shows one long picture and shares it with a WeChat friend. The page's query first asks for the
 * picture's address and then fetches the picture itself, so the body stays empty until both have
 * succeeded. Sharing requests a separate small picture and then sends either a mini-program card
 * or, without a mini-program, a link to the long picture.
 */
import { api } from "@/common";
import { lacksMiniProgram, miniProgramPath } from "@/components/Share/miniProgramPage";
import { shareLink } from "@/components/Share/shareLink";
import { shareMiniProgram } from "@/components/Share/shareMiniProgram";
import type { ApiResult } from "@/net/call";
import { fetchPicture } from "@/net/fetchPicture";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FRIEND_ACTIONS, Screen } from "@/uiKit";
import styles from "./Bank.module.css";

/** Returns the picture's address after the picture itself has loaded. */
async function loadPagePicture(): Promise<ApiResult<string>> {
  const reply = await api.passportOtherParams({ systemCode: "kro", paramCode: "bankpic" });
  // A refused reply keeps its code and message but drops its data, which isn't known to be a
  // string.
  return reply.success ? fetchPicture(String(reply.data ?? ""), "图片资源有误") : { ...reply, data: undefined };
}

const TITLE = "银行存款产品 安全灵活可靠";

const cardPicture = () => api.passportOtherParams({ systemCode: "kro", paramCode: "banksmallpic" });

/** The enterprise's bank deposits, shown as one long picture. */
export class Bank extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #picture = this.requiredQuery(loadPagePicture);

  override onShareWechat(): void {
    void this.#share();
  }

  readonly #share = this.oneAtATime(async () => {
    const { data: picture, success } = await this.callServer(cardPicture);
    if (!success) return;
    // An empty or missing address becomes undefined, so the card is still sent, only without its
    // own picture.
    const img = picture ? String(picture) : undefined;
    if (await this.withLoadingView(lacksMiniProgram)) return this.#sendLink(img);
    const { data: page } = await this.callServer(miniProgramPath, "pages/bank/index", { faOutId: this.signedIn.user.outId });
    // The requests above take time, and the adviser may have moved on to another screen by now.
    // Without a page path there is nothing to open, so the share ends here too.
    if (!page || !this.isInFront) return;
    shareMiniProgram({
      title: TITLE,
      img,
      page,
      onPress: ({ success: isShared }) => isShared && this.showToast("分享成功"),
    });
  });

  /** Sends a link to the picture, which is the page's only content. */
  async #sendLink(img: string | undefined): Promise<void> {
    // The card needs only the small picture, but the link needs the long picture's address, so
    // this waits for the page's query. If that yields no address, nothing is sent.
    const url = await this.loadCurrentData(this.#picture);
    if (url) shareLink({ title: TITLE, img, url, shareType: "微信好友" });
  }

  override renderHeader() {
    return this.headerWith({ rightTitle: "分享", onPressRight: () => this.showShareSheet({ shareActions: FRIEND_ACTIONS }) });
  }

  override renderBody() {
    const { data: picture } = this.#picture;
    return <div className={styles.scroll}>{picture && <img src={picture} alt="银行存款产品" />}</div>;
  }
}
