import { createRef } from "react";
import type { CardHolder } from "@/cards/cardLibrary";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { CurrentCode, type SharedCode } from "@/screen/services/CurrentCode";
import type { Screen } from "@/uiKit";
import { miniProgramCard } from "./miniProgramCard";

/** What the share cover offers. */
export type CardTarget = WechatTarget | "保存图片";

/** An adviser's card has no id. */
const subject = { "respondent.realm": "MICROMARKETING", "respondent.entityId": null };

/** Sends the business card out: each time as a share of its own, to which whoever opens it is counted. */
export class CardShares {
  /** Becomes the picture for the moments and the album. */
  readonly picture = createRef<HTMLDivElement>();
  /** Becomes the picture on the mini-program's card. */
  readonly thumbnail = createRef<HTMLDivElement>();
  /** One at a time: while a picture is made, its code stays the one of its share. */
  readonly share: (target: CardTarget) => Promise<void>;
  readonly #host: Screen;
  readonly #code: CurrentCode;
  /** The code that has gone out last. */
  #spent: SharedCode | undefined;
  #renewal: Promise<void> | undefined;
  /** Settles once the card stands as it may go out. */
  #preparation: Promise<unknown> | undefined;

  constructor(host: Screen) {
    this.#host = host;
    this.#code = new CurrentCode(host, (share) => share.adviserCode(host.state.user!));
    this.share = host.oneAtATime(async (target: CardTarget) => {
      await this.#preparation;
      await (target === "微信好友" ? this.#sendCard() : this.#handOver(target));
    });
  }

  /** What the card's picture shows. */
  get code(): string | undefined {
    return this.#code.current?.picture;
  }

  /** The enterprise may have changed the card meanwhile; that of an independent adviser is their own. */
  prepare(holder: CardHolder): void {
    const { user } = this.#host.state;
    const getReady = async () => {
      await Promise.all([this.#renewSpentCode(), user?.independent || holder.load().then(() => this.#host.getUser())]);
      return { success: true };
    };
    // Who shares at once sees what that waits for.
    this.#preparation = this.#host.askServer(getReady);
  }

  /** Whoever asks while a new code is on its way gets that one. */
  async #renewSpentCode(): Promise<void> {
    const { current } = this.#code;
    if (current && current !== this.#spent) return;
    this.#renewal ??= this.#code.renew().finally(() => (this.#renewal = undefined));
    await this.#renewal;
  }

  async #handOver(target: "朋友圈" | "保存图片"): Promise<void> {
    await this.#renewSpentCode();
    const { current: code, share } = this.#code;
    const view = this.picture.current;
    const isOut = await (target === "朋友圈" ? this.#host.sharePicture(view, target) : this.#host.savePicture(view));
    if (!isOut) return;
    this.#spent = code;
    void share.record(target === "朋友圈" ? target : "SHARE", subject);
  }

  async #sendCard(): Promise<void> {
    const host = this.#host;
    const share = await host.startShare();
    const { user } = host.state;
    const view = this.thumbnail.current;
    if (!share.id || !user || !view) return;
    const { data: card } = await host.askServer(miniProgramCard, { share, user, view, showToast: (text) => host.showToast(text) });
    if (card) host.shareCard({ share, ...card }, "微信好友", subject);
  }
}
