import { emotionCodes } from "../emotionCodes";

// What kind of message a chat text is. Each takes any value and decides on its text form.

export const isEmojiMsgText = (value: unknown) => emotionCodes.includes(String(value));

/** Looks at the beginning only. */
export const isLinkMsgText = (value: unknown) => /^https?:\/\/[-\w+&@#/%?=~|!:,.;]+[-\w+&@#/%=~|]/i.test(String(value));

/** "[!address]" is a picture. */
export const isImgMsgText = (value: unknown) => /^\[![^]+\]$/.test(String(value));

export const imgMsgText = (address: string) => `[!${address}]`;

/** Of the picture that such a text stands for. */
export const imgAddressOf = (value: unknown) => String(value).slice(2, -1);

/** Ends with "[label](target)". Searched by hand, since a long hostile message would hold up a regular expression. */
export function isActionEvent(value: unknown): boolean {
  const text = String(value);
  const label = text.indexOf("[") + 1;
  const target = text.indexOf("](", label + 1) + 2;
  return label > 0 && target > 1 && target < text.length - 1 && text.endsWith(")");
}
