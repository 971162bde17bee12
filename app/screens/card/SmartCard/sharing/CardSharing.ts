import { createRef } from "react";
import type { CardStore } from "@/cards/cardLibrary";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { CurrentCode, type SharedCode } from "@/screen/services/CurrentCode";
import type { ShareDetails } from "@/screen/services/StartedShare";
import type { Screen } from "@/uiKit";
import { createCardPreview } from "./createCardPreview";

export type CardTarget = WechatTarget | "保存图片";

/** Business cards have no id. */
const subject: ShareDetails = { "respondent.realm": "MICROMARKETING", "respondent.entityId": null };

/** Shares the business card, each time as a new share, so that the visitors of each share are counted separately. */
export class CardSharing {
  /** The element that becomes the picture for the WeChat moments and the phone's album. */
  readonly picture = createRef<HTMLDivElement>();
  /** The element that becomes the picture on the mini-program's card. */
  readonly thumbnail = createRef<HTMLDivElement>();
  /** Ignores further calls until the first one has finished, so that the QR code doesn't change while the picture is created. */
  readonly share: (target: CardTarget) => Promise<void>;
  readonly #host: Screen;
  readonly #code: CurrentCode;
  /** Resolves when the current card has been drawn. */
  #drawing: Promise<unknown> = Promise.resolve();

  constructor(host: Screen) {
    this.#host = host;
    this.#code = new CurrentCode(host, (share) => share.adviserCode(host.signedIn.user));
    this.share = host.oneAtATime((target: CardTarget) => (target === "微信好友" ? this.#sendCard() : this.#sharePicture(target)));
  }

  /** The QR code in the card's picture. */
  get code(): SharedCode | undefined {
    return this.#code.current;
  }

  /** Reloads the card, because the enterprise may have changed it. Independent advisers have a card of their own, which isn't reloaded. */
  prepare(cardStore: CardStore): void {
    const draw = async () => {
      if (!this.#host.signedIn.user.independent) await cardStore.load().then(() => this.#host.getUser());
      // Waits until React has drawn what was loaded.
      await new Promise<void>((drawn) => this.#host.forceUpdate(drawn));
      return { success: true };
    };
    // `callServer` shows the loading view until the card has been drawn, because a share has to wait for that.
    this.#drawing = this.#host.callServer(draw);
    void this.#code.ensureFresh();
  }

  async #sharePicture(target: "朋友圈" | "保存图片"): Promise<void> {
    await Promise.all([this.#drawing, this.#code.ensureFresh()]);
    const { share } = this.#code;
    const view = this.picture.current;
    const isDone = await (target === "朋友圈" ? this.#host.sharePicture(view, target) : this.#host.savePicture(view));
    if (isDone) void share.record(target === "朋友圈" ? target : "SHARE", subject);
  }

  async #sendCard(): Promise<void> {
    const host = this.#host;
    const [preview, needsLink] = await host.withLoadingView(() =>
      Promise.all([this.#createPreview(), lacksMiniProgram(), this.#code.ensureFresh()]),
    );
    if (!preview) return;
    // The card and its QR code must belong to the same share. If no new code could be loaded, the card is sent without one.
    const code = this.#code.isFresh ? this.#code.current : undefined;
    const share = code?.share ?? (await host.startShare());
    if (!share.id) return;
    const { user } = host.signedIn;
    if (needsLink) return host.shareCard({ share, url: await share.adviserLink(user), ...preview }, "微信好友", subject);
    const { data: page } = await host.callServer(() => share.adviserPath(user));
    if (page) host.shareCard({ share, page, code: code?.picture, ...preview }, "微信好友", subject);
  }

  async #createPreview() {
    await this.#drawing;
    const { user } = this.#host.signedIn;
    const view = this.thumbnail.current;
    if (!view) return undefined;
    return (await this.#host.callServer(createCardPreview, { user, view, showToast: (text) => this.#host.showErrorToast(text) })).data;
  }
}
