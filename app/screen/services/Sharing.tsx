import { STATUS_HEIGHT } from "@/common/layout";
import type { Selector } from "@/components/ModalSelector/Selector";
import { shareLink } from "@/components/Share/shareLink";
import type { ShareContent, SharePanel, ShareResult } from "@/components/Share/SharePanel";
import type { ShareAction } from "@/components/ShareSelector/SHARE_ACTIONS";
import { ShareSelector } from "@/components/ShareSelector/ShareSelector";
import { shareSheetStyles } from "@/components/ShareSelector/shareSheetStyles";
import { wechatTarget, type WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { Lifetime } from "../Lifetime";
import { sendToWechat } from "./sendToWechat";
import type { SharedCard } from "./SharedCard";
import type { ShareDetails } from "./StartedShare";

/** The content that the share sheet shares, and the sheet's entries. */
export interface ShareSheetContent extends Pick<ShareContent, "text" | "img" | "url" | "title"> {
  shareActions?: ShareAction[];
}

interface Host {
  share: SharePanel | null;
  selector: Selector | null;
  readonly isInFront: boolean;
  showToast(text: string): void;
  onShareAction(action: ShareAction): void;
  onShareWechat(target: WechatTarget): void;
  onSharePoster(): void;
  onModalSelectorCancel(): void;
}

/** Opens the share panel, which sends its content by itself, and the share sheet, whose choices the screen can handle. */
export class Sharing {
  /** The content of the sheet that was opened last. */
  shareData: Omit<ShareSheetContent, "shareActions"> = {};
  readonly #host: Host;
  readonly #lifetime: Lifetime;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  showPanel(content: ShareContent, callback?: (platform: number) => void): Promise<ShareResult> {
    return new Promise((resolve) => {
      if (!this.#host.isInFront) return;
      const onPress = ({ success, message }: ShareResult) => {
        if (!success || message?.includes("2008")) this.#host.showToast(message ?? "");
        resolve({ success, message });
      };
      this.#host.share?.show({ ...content, options: content.options ?? 7, callback, onPress });
    });
  }

  /** Does nothing if the adviser has opened another screen. */
  showSheet({ text, img, url, title, shareActions }: ShareSheetContent, isAtEdge = false): void {
    if (!this.#host.isInFront) return;
    this.shareData = { text, img, url, title };
    this.#host.selector?.showOnBottom({
      component: <ShareSelector actions={shareActions} onAction={(action) => this.#host.onShareAction(action)} />,
      offset: isAtEdge ? 0 : STATUS_HEIGHT,
      cancelable: true,
    });
  }

  /** Handles the default entries of a share sheet. If a screen adds entries, it has to handle them itself. */
  choose(action: ShareAction): void {
    const isCancel = action.type === "cancel";
    const target = wechatTarget(action);
    if (action.icon === shareSheetStyles.icPoster) return this.#host.selector?.cancel(() => this.#host.onSharePoster());
    if (!isCancel && !target) return;
    this.#host.selector?.cancel();
    if (isCancel) this.#host.onModalSelectorCancel();
    else if (target) this.#host.onShareWechat(target);
  }

  shareOnWechat(target: WechatTarget): void {
    shareLink({ ...this.shareData, shareType: target });
  }

  /**
   * Does nothing if the adviser has left the screen. Records the share immediately, because WeChat doesn't always report
   * when a share has ended.
   */
  send(card: SharedCard, target: WechatTarget, details: ShareDetails): void {
    if (this.#lifetime.isOver || !this.#host.isInFront) return;
    sendToWechat(card, target, this.#host);
    void card.share.record(target, details);
  }
}
