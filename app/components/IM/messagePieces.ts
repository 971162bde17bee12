import { isEmojiMsgText, isLinkMsgText } from "@/common/objectUtils/chatTexts";
import { truncateChatText } from "@/common/truncateChatText";

export interface MessagePiece {
  type: "text" | "link" | "emotion";
  content: string;
}

/** A web address ends where a character stands that none has. Neither half can be read in two ways, so long texts take no longer. */
const tokens = /(https?:\/\/[-\w+&@#/%?=~|!:,.;]+|\[[a-zA-Z0-9\u4E00-\u9FA5]+\])/;

function typeOf(content: string): MessagePiece["type"] {
  if (isEmojiMsgText(content)) return "emotion";
  return isLinkMsgText(content) ? "link" : "text";
}

/** What a message is drawn of, in its order. */
export const messagePieces = (text: string): MessagePiece[] =>
  truncateChatText(text)
    .split(tokens)
    .filter(Boolean)
    .map((content) => ({ type: typeOf(content), content }));
