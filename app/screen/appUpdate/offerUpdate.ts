import { alert } from "@/native/dialogs/alert";
import { linking } from "@/native/linking";
import type { VersionInfo } from "@/net/calls/account";

const FORCED = 3;

/** Whoever offers the update: a screen, or the app itself. */
interface Host {
  showToast(text: string): void;
  exitApp(): void;
}

/** Offers a newer version of the app. One that is forced leaves no other choice. */
export function offerUpdate({ version, status, forcemsg, suggestmsg, appurl }: VersionInfo, host: Host): void {
  const isForced = Number(status) === FORCED;
  const onOpenUrl = () => {
    // The address opens before the app is left: afterwards nothing would.
    if (!linking.open(appurl)) host.showToast("无法处理url");
    else if (isForced) host.exitApp();
  };
  const lines = (isForced ? forcemsg : suggestmsg) ?? [];
  const confirm = { text: "确定", onPress: onOpenUrl };
  const buttons = isForced ? [confirm] : [{ text: "取消", style: "cancel" } as const, confirm];
  alert(`发现新版本v${version}`, `\n${lines.join("")}`, buttons, { cancelable: false });
}
