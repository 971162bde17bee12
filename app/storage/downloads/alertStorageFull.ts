import { alert } from "@/native/dialogs/alert";

let isShown = false;

/** Shows a single alert if the full storage stops several downloads. */
export function alertStorageFull(): void {
  if (isShown) return;
  isShown = true;
  const onPress = () => void (isShown = false);
  alert("无法下载", "手机存储空间不足或已被禁用", [{ text: "确定", style: "cancel", onPress }]);
}
