/*
 * Accepts a visitor and a callback, and renders nothing.
 */
import type { Visitor } from "@/net/records/Visitor";

interface Props {
  customer: Visitor;
  onForwardPaper: () => void;
}

/** What interests the visitor. */
export function VisitorPortrait(_props: Props) {
  return null;
}
