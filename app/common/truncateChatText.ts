import { MAX_CHAT_TEXT_LENGTH } from "./MAX_CHAT_TEXT_LENGTH";

/** As much of a chat's text as is drawn. Only a hostile one is longer, and would stop the app. The server may send a number. */
export function truncateChatText(value: unknown): string {
  const text = String(value ?? "");
  return text.length > MAX_CHAT_TEXT_LENGTH ? `${text.slice(0, MAX_CHAT_TEXT_LENGTH)}…` : text;
}
