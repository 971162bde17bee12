import emojiRegex from "emoji-regex";

/**
 * Matches the emojis of Unicode 11. emoji-regex stays at version 7, because later versions match more characters, from
 * version 10 on even a typed "©" or "™".
 */
const emojis = emojiRegex();

export function removeEmojis<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? text.replace(emojis, "") : text;
}
