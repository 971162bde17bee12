import { isActionEvent } from "@/common/objectUtils/chatTexts";
import { truncateChatText } from "@/common/truncateChatText";
import { byKind } from "./messageKinds";

/** Returns a message as plain text for one line. Of a link such as "[title](action)", only the title remains. */
export const messagePreview = byKind<string>({
  text: ({ text }) => withoutAction(truncateChatText(text)),
  picture: () => "[图片]",
  notice: ({ text }) => withoutAction(truncateChatText(text)),
  other: () => "",
});

function withoutAction(text: string): string {
  if (!isActionEvent(text)) return text;
  return (text.slice(0, text.indexOf("(")) + text.slice(text.lastIndexOf(")") + 1)).replace(/[[\]]/g, "");
}
