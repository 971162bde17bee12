import { byCode } from "@/common/enumType/byCode";
import { messagePreview } from "@/components/IM/messagePreview";
import type { ImElement, ImNativeMessage } from "@/native/chat/ImNativeMessage";
import { isNotice } from "../parts/isNotice";

const WITHDRAWN = 6;

/** The texts for the chat service's own kinds of messages. All messages from this app have the type "Text". */
const elements = byCode({
  Image: "[图片]",
  Audio: "[音频]",
  Location: "[位置]",
  File: "[文件]",
  Face: "[动画表情]",
} satisfies Record<Exclude<ImElement["type"], "Text" | "GroupTips" | "GroupSystem">, string>);

/** Returns the last message of a conversation as one line. `name` is the sender's name. */
export function lastMessageText(message: Partial<ImNativeMessage>, name: string, isGroup: boolean): string {
  const { sender, status, isSelf, msg, tMsgId } = message;
  if (!sender) return "";
  if (status === WITHDRAWN) return isSelf ? "你撤回了一条消息" : `"${name}"撤回了一条消息`;
  const element = msg?.[0];
  if (!element) return "";
  const { type } = element;
  if (type === "GroupTips" || type === "GroupSystem") return "[系统消息]";
  const words =
    type === "Text" ? messagePreview({ systemNotify: "normal", msgText: element.data || element.content || "" }) : elements[type];
  if (!words) return "";
  return isGroup && !(type === "Text" && isNotice(tMsgId)) ? `${name}: ${words}` : words;
}
