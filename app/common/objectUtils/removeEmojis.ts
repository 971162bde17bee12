import emojiRegex from "emoji-regex";

/** Those of Unicode 11, which emoji-regex 7 knows. Later releases take out more, from 10 on even a typed "©" or "™". */
const emojis = emojiRegex();

export function removeEmojis<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? text.replace(emojis, "") : text;
}
