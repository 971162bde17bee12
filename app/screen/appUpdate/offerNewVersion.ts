import { alert } from "@/native/dialogs/alert";
import { linking } from "@/native/linking";
import type { VersionInfo } from "@/net/calls/account";

const FORCED = 3;

/** The screen that offers the update, or the app itself. */
interface Host {
  showToast(text: string): void;
  exitApp(): void;
}

/**
 * Offers a newer version of the app, and opens its download address if the adviser agrees. A forced update can't be
 * refused. New builds within a version are installed by `hotUpdate` instead.
 */
export function offerNewVersion({ version, status, forcemsg, suggestmsg, appurl }: VersionInfo, host: Host): void {
  const isForced = Number(status) === FORCED;
  const onOpenUrl = () => {
    // The address has to open before the app closes.
    if (!linking.open(appurl)) host.showToast("无法处理url");
    else if (isForced) host.exitApp();
  };
  const lines = (isForced ? forcemsg : suggestmsg) ?? [];
  const confirm = { text: "确定", onPress: onOpenUrl };
  const buttons = isForced ? [confirm] : [{ text: "取消", style: "cancel" } as const, confirm];
  alert(`发现新版本v${version}`, `\n${lines.join("")}`, buttons, { cancelable: false });
}
