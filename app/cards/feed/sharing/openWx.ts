import { linking } from "@/native/linking";

/** Starts WeChat, where the adviser pastes and chooses what has been put ready. */
export function openWx(host: { showToast(msg: string): void }): void {
  if (!linking.open("weixin://")) host.showToast("请安装微信程序后再进行分享");
}
