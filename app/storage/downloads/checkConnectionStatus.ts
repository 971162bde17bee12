import { alert, type AlertButton } from "@/native/dialogs/alert";
import { network } from "@/native/network";

/** Asks the adviser before a download without Wi-Fi. If there is no network, shows an alert and returns "declined". */
export async function askToDownload(): Promise<"unasked" | "confirmed" | "declined"> {
  const type = await network.connectionType();
  if (type === "wifi") return "unasked";
  return new Promise((resolve) => {
    const decline = () => resolve("declined");
    const ask = (message: string, buttons: AlertButton[]) => alert("", message, buttons, { cancelable: false });
    if (type === "none") ask("没有检测到网络,请检查网络设置", [{ text: "确定", style: "cancel", onPress: decline }]);
    else {
      const accept = { text: "确定", onPress: () => resolve("confirmed") };
      ask("当前网络是非wifi环境,确定继续下载吗?", [{ text: "取消", style: "cancel", onPress: decline }, accept]);
    }
  });
}

export async function checkConnectionStatus(): Promise<boolean> {
  return (await askToDownload()) !== "declined";
}
