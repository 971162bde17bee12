import { LONGEST_CHAT_TEXT } from "./LONGEST_CHAT_TEXT";

/** As much of a chat's text as is drawn. Only a hostile one is longer, and would stop the app. The server may send a number. */
export function shownChatText(value: unknown): string {
  const text = String(value ?? "");
  return text.length > LONGEST_CHAT_TEXT ? `${text.slice(0, LONGEST_CHAT_TEXT)}…` : text;
}
