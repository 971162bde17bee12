import type { CSSProperties } from "react";
import { cardInfoOf } from "./cardInfo";
import { StyledCard } from "./StyledCard";
import { useCardHolder } from "./useCardHolder";

interface Props {
  /** A value of `MarketingPageCardStyle`, in place of the one that the adviser has chosen. */
  cardStyle?: number;
  /** Of the card's frame. */
  styles?: CSSProperties;
  /** The card shows what the phone knows of the adviser, which may be out of date. */
  onFailure?: () => void;
}

/** The adviser's business card as customers see it. */
export function MarketingPageCard({ cardStyle, styles, onFailure }: Props) {
  const holder = useCardHolder(onFailure);
  return <StyledCard cardStyle={cardStyle ?? holder.style} cardInfo={cardInfoOf(holder)} style={styles} />;
}
