import { MAX_CHAT_TEXT_LENGTH } from "./MAX_CHAT_TEXT_LENGTH";

/**
 * Cuts an overlong chat text. Only a hostile sender can send one, and drawing it would freeze the app. Accepts any
 * value, because the server may send a number.
 */
export function truncateChatText(value: unknown): string {
  const text = String(value ?? "");
  return text.length > MAX_CHAT_TEXT_LENGTH ? `${text.slice(0, MAX_CHAT_TEXT_LENGTH)}…` : text;
}
