/*
 * Shows an empty visitor row until the adviser is known, then the visitors of their card.
 */
import type { MyInfo } from "@/net/calls/adviser";
import { CardVisitors } from "../MarketingPageCard/more/CardVisitors";
import { VisitorRow } from "../MarketingPageCard/more/VisitorRow";

export function AdviserVisitors({ adviser }: { adviser?: MyInfo }) {
  if (!adviser) return <VisitorRow total={0} pictures={[]} likeCount={0} />;
  const { outId, thumbsCount = 0 } = adviser;
  // The key remounts the component for another adviser, so no state of the former one is kept.
  return <CardVisitors key={outId} outId={outId} likeCount={thumbsCount} />;
}
