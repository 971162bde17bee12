import { objectUtils } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { shownChatText } from "@/common/shownChatText";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import { isNotice } from "../parts/isNotice";

const WITHDRAWN = 6;

/** What stands for a message that isn't a text. */
const kinds = byCode({
  Image: "[图片]",
  Audio: "[音频]",
  Location: "[位置]",
  File: "[文件]",
  Face: "[动画表情]",
});

/** What was said last in a conversation, in one line. `name` is the writer's. */
export function lastLine(message: Partial<ImNativeMessage>, name: string, isGroup: boolean): string {
  const { sender, status, isSelf, msg, tMsgId } = message;
  if (!sender) return "";
  if (status === WITHDRAWN) return isSelf ? "你撤回了一条消息" : `"${name}"撤回了一条消息`;
  const element = msg?.[0];
  if (!element) return "";
  const { type } = element;
  if (type === "GroupTips" || type === "GroupSystem") return "[系统消息]";
  const words = type === "Text" ? plainText(shownChatText(element.data || element.content)) : kinds[type];
  if (!words) return "";
  return isGroup && !(type === "Text" && isNotice(tMsgId)) ? `${name}: ${words}` : words;
}

/** Without the codes that only the open chat draws. */
function plainText(text: string): string {
  if (objectUtils.isImgMsgText(text)) return "[图片]";
  if (!objectUtils.isActionEvent(text)) return text;
  return (text.slice(0, text.indexOf("(")) + text.slice(text.lastIndexOf(")") + 1)).replace(/[[\]]/g, "");
}
