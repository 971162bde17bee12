import { linking } from "@/native/linking";

/** Opens WeChat, where the adviser pastes the copied text and chooses the saved pictures. */
export function openWx(host: { showToast(msg: string): void }): void {
  if (!linking.open("weixin://")) host.showToast("请安装微信程序后再进行分享");
}
