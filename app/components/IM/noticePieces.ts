import { truncateChatText } from "@/common/truncateChatText";

export interface ActionPiece {
  type: "action";
  title: string;
  /** The target of the link, such as "action://conversation/list". */
  action: string;
}
export type NoticePiece = ActionPiece | { type: "normal"; title: string };

const normal = (title: string): NoticePiece[] => (title ? [{ type: "normal", title }] : []);

/**
 * Matches the target of a link at the end of a notice. The target may contain pairs of brackets, and a closing bracket
 * without a partner, as in "基金（A)". If another bracket opens after that one, the notice continues after the link, and
 * the expression doesn't match.
 */
const actionForm = /^(?:[^()\n\r]|\([^()\n\r]*\))+(?:\)[^(\n\r]*)?$/;

/** Splits a notice into its text and the link at its end, if it has one: "[title](action)". */
export function noticePieces(notice: string): NoticePiece[] {
  const text = truncateChatText(notice);
  const middle = text.lastIndexOf("](");
  // Pairs of square brackets before the link belong to the text: "[VIP]客户群已解散".
  const start = text.indexOf("[", text.lastIndexOf("]", middle - 1) + 1);
  const title = text.slice(start + 1, Math.max(middle, 0));
  const action = text.slice(middle + 2, -1);
  const isLink = start >= 0 && title !== "" && actionForm.test(action) && !/[\n\r]/.test(title) && text.endsWith(")");
  return isLink ? [...normal(text.slice(0, start)), { type: "action", title, action }] : normal(text);
}
