export interface ActionPiece {
  type: "action";
  title: string;
  /** Where it leads, such as "action://conversation/list". */
  action: string;
}
export type NoticePiece = ActionPiece | { type: "normal"; title: string };

const normal = (title: string): NoticePiece[] => (title ? [{ type: "normal", title }] : []);

/** A notice may end with "[title](action)". Searched by hand, since a long hostile one would hold up a regular expression. */
export function noticePieces(notice: string): NoticePiece[] {
  // The server may send a number.
  const text = String(notice ?? "");
  const middle = text.lastIndexOf("](");
  // Brackets that were closed before belong to the words: "[VIP]客户群已解散".
  const start = text.indexOf("[", text.lastIndexOf("]", middle - 1) + 1);
  const title = text.slice(start + 1, Math.max(middle, 0));
  const action = text.slice(middle + 2, -1);
  const isLink = start >= 0 && title !== "" && /^[^)\n\r]+$/.test(action) && !/[\n\r]/.test(title) && text.endsWith(")");
  return isLink ? [...normal(text.slice(0, start)), { type: "action", title, action }] : normal(text);
}
