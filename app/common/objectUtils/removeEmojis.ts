import emojiRegex from "emoji-regex";

const emojis = emojiRegex();

export function removeEmojis<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? text.replace(emojis, "") : text;
}
