import { truncateChatText } from "@/common/truncateChatText";

export interface ActionPiece {
  type: "action";
  title: string;
  /** Where it leads, such as "action://conversation/list". */
  action: string;
}
export type NoticePiece = ActionPiece | { type: "normal"; title: string };

const normal = (title: string): NoticePiece[] => (title ? [{ type: "normal", title }] : []);

/** Brackets within an action come in pairs, or one is left over as in "基金（A)": words that follow a link may end with a pair of their own. */
const actionForm = /^(?:[^()\n\r]|\([^()\n\r]*\))+(?:\)[^(\n\r]*)?$/;

/** A notice may end with "[title](action)". */
export function noticePieces(notice: string): NoticePiece[] {
  const text = truncateChatText(notice);
  const middle = text.lastIndexOf("](");
  // Brackets that were closed before belong to the words: "[VIP]客户群已解散".
  const start = text.indexOf("[", text.lastIndexOf("]", middle - 1) + 1);
  const title = text.slice(start + 1, Math.max(middle, 0));
  const action = text.slice(middle + 2, -1);
  const isLink = start >= 0 && title !== "" && actionForm.test(action) && !/[\n\r]/.test(title) && text.endsWith(")");
  return isLink ? [...normal(text.slice(0, start)), { type: "action", title, action }] : normal(text);
}
