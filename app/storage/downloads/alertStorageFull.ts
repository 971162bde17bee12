import { alert } from "@/native/dialogs/alert";

let isTelling = false;

/** Once for all downloads that a full phone stops together. */
export function alertStorageFull(): void {
  if (isTelling) return;
  isTelling = true;
  const onPress = () => void (isTelling = false);
  alert("无法下载", "手机存储空间不足或已被禁用", [{ text: "确定", style: "cancel", onPress }]);
}
