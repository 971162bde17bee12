import { alert } from "@/native/alert";
import { linking } from "@/native/linking";
import type { VersionInfo } from "@/net/calls/account";
import type { Screen } from "@/uiKit";

const FORCED = 3;

/** Offers a newer version of the app. One that is forced leaves no other choice. */
export function offerUpdate(
  { version, status, forcemsg, suggestmsg, appurl }: VersionInfo,
  screen: Pick<Screen, "showToast" | "exitApp">,
): void {
  const isForced = Number(status) === FORCED;
  const onOpenUrl = () => {
    // The address opens before the app is left: afterwards nothing would.
    if (!linking.open(appurl)) screen.showToast("无法处理url");
    else if (isForced) screen.exitApp();
  };
  const lines = (isForced ? forcemsg : suggestmsg) ?? [];
  const confirm = { text: "确定", onPress: onOpenUrl };
  const buttons = isForced ? [confirm] : [{ text: "取消", style: "cancel" } as const, confirm];
  alert(`发现新版本v${version}`, `\n${lines.join("")}`, buttons, { cancelable: false });
}
