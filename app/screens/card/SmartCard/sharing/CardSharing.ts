import { createRef } from "react";
import type { CardStore } from "@/cards/cardLibrary";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { CurrentCode, type SharedCode } from "@/screen/services/CurrentCode";
import type { ShareDetails } from "@/screen/services/StartedShare";
import type { Screen } from "@/uiKit";
import { createCardPreview } from "./createCardPreview";

/** What the share cover offers. */
export type CardTarget = WechatTarget | "保存图片";

/** An adviser's card has no id. */
const subject: ShareDetails = { "respondent.realm": "MICROMARKETING", "respondent.entityId": null };

/** Sends the business card out: each time as a share of its own, to which whoever opens it is counted. */
export class CardSharing {
  /** Becomes the picture for the moments and the album. */
  readonly picture = createRef<HTMLDivElement>();
  /** Becomes the picture on the mini-program's card. */
  readonly thumbnail = createRef<HTMLDivElement>();
  /** One at a time: while a picture is made, its code stays the one of its share. */
  readonly share: (target: CardTarget) => Promise<void>;
  readonly #host: Screen;
  readonly #code: CurrentCode;
  /** Settles once the card is drawn as it may go out. */
  #drawing: Promise<unknown> = Promise.resolve();

  constructor(host: Screen) {
    this.#host = host;
    this.#code = new CurrentCode(host, (share) => share.adviserCode(host.signedIn.user));
    this.share = host.oneAtATime((target: CardTarget) => (target === "微信好友" ? this.#sendCard() : this.#sharePicture(target)));
  }

  /** What the card's picture shows. */
  get code(): SharedCode | undefined {
    return this.#code.current;
  }

  /** The enterprise may have changed the card meanwhile; that of an independent adviser is their own. */
  prepare(holder: CardStore): void {
    const draw = async () => {
      if (!this.#host.signedIn.user.independent) await holder.load().then(() => this.#host.getUser());
      // Waits until React has drawn what was loaded.
      await new Promise<void>((drawn) => this.#host.forceUpdate(drawn));
      return { success: true };
    };
    // Who shares at once sees what that waits for.
    this.#drawing = this.#host.askServer(draw);
    void this.#code.refresh();
  }

  async #sharePicture(target: "朋友圈" | "保存图片"): Promise<void> {
    await Promise.all([this.#drawing, this.#code.refresh()]);
    const { share } = this.#code;
    const view = this.picture.current;
    const isOut = await (target === "朋友圈" ? this.#host.sharePicture(view, target) : this.#host.savePicture(view));
    if (isOut) void share.record(target === "朋友圈" ? target : "SHARE", subject);
  }

  async #sendCard(): Promise<void> {
    const host = this.#host;
    const [face, needsLink] = await host.whileLoading(() => Promise.all([this.#createPreview(), lacksMiniProgram(), this.#code.refresh()]));
    if (!face) return;
    // The code leads where the card does, which can do without one.
    const code = this.#code.isFresh ? this.#code.current : undefined;
    const share = code?.share ?? (await host.startShare());
    if (!share.id) return;
    const { user } = host.signedIn;
    if (needsLink) return host.shareCard({ share, url: await share.adviserLink(user), ...face }, "微信好友", subject);
    const { data: page } = await host.askServer(() => share.adviserPath(user));
    if (page) host.shareCard({ share, page, code: code?.picture, ...face }, "微信好友", subject);
  }

  async #createPreview() {
    await this.#drawing;
    const { user } = this.#host.signedIn;
    const view = this.thumbnail.current;
    if (!view) return undefined;
    return (await this.#host.askServer(createCardPreview, { user, view, showToast: (text) => this.#host.showLoadError(text) })).data;
  }
}
