import { isEmojiMsgText, isLinkMsgText } from "@/common/objectUtils/chatTexts";
import { truncateChatText } from "@/common/truncateChatText";

export interface MessagePiece {
  type: "text" | "link" | "emotion";
  content: string;
}

/**
 * Matches web addresses and codes such as "[微笑]". The time grows only linearly with the text, so long messages don't
 * block the app.
 */
const tokens = /(https?:\/\/[-\w+&@#/%?=~|!:,.;]+|\[[a-zA-Z0-9\u4E00-\u9FA5]+\])/;

function typeOf(content: string): MessagePiece["type"] {
  if (isEmojiMsgText(content)) return "emotion";
  return isLinkMsgText(content) ? "link" : "text";
}

/** Splits a message into texts, links and emoticons. */
export const messagePieces = (text: string): MessagePiece[] =>
  truncateChatText(text)
    .split(tokens)
    .filter(Boolean)
    .map((content) => ({ type: typeOf(content), content }));
