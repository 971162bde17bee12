import { isActionEvent } from "@/common/objectUtils/chatTexts";
import { truncateChatText } from "@/common/truncateChatText";
import { byKind } from "./messageKinds";

/** What a message says in one line, without the codes that only the open chat draws. */
export const messageWords = byKind<string>({
  text: ({ text }) => withoutAction(truncateChatText(text)),
  picture: () => "[图片]",
  notice: ({ text }) => withoutAction(truncateChatText(text)),
  other: () => "",
});

function withoutAction(text: string): string {
  if (!isActionEvent(text)) return text;
  return (text.slice(0, text.indexOf("(")) + text.slice(text.lastIndexOf(")") + 1)).replace(/[[\]]/g, "");
}
