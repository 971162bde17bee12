/*
 * Sends a card to WeChat as a mini-program's page if it names one, and otherwise as a link.
 */
import { shareLink } from "@/components/Share/shareLink";
import { shareMiniProgram } from "@/components/Share/shareMiniProgram";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { SharedCard } from "./SharedCard";

interface Host {
  showToast(text: string): void;
}

export function sendToWechat({ title, text, img, url, page, code }: SharedCard, target: WechatTarget, host: Host): void {
  if (!page) return shareLink({ text, img, url, title, shareType: target });
  // Only a success shows a message here; after a failure this function stays silent.
  return shareMiniProgram({ text, img, page, code, title, onPress: ({ success }) => success && host.showToast("分享成功") });
}
