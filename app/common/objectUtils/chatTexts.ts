import { EMOTIONS_ZHCN } from "../images/emotions";

// The kinds of chat messages. These functions accept any value and check its text form.

export const isEmojiMsgText = (value: unknown) => Object.hasOwn(EMOTIONS_ZHCN, String(value));

/** Checks only the beginning of the text. */
export const isLinkMsgText = (value: unknown) => /^https?:\/\/[-\w+&@#/%?=~|!:,.;]+[-\w+&@#/%=~|]/i.test(String(value));

/** "[!address]" is a picture. */
export const isImgMsgText = (value: unknown) => /^\[![^]+\]$/.test(String(value));

export const imgMsgText = (address: string) => `[!${address}]`;

/** Returns the address in the text of a picture. */
export const imgAddressOf = (value: unknown) => String(value).slice(2, -1);

/** True for a text that ends with "[label](target)". Uses no regular expression, because a long hostile message could slow it down. */
export function isActionEvent(value: unknown): boolean {
  const text = String(value);
  const label = text.indexOf("[") + 1;
  const target = text.indexOf("](", label + 1) + 2;
  return label > 0 && target > 1 && target < text.length - 1 && text.endsWith(")");
}
