import type { CSSProperties } from "react";

interface Props {
  /** A value of `MarketingPageCardStyle`, in place of the one that the adviser has chosen. */
  cardStyle?: number;
  /** False: the top of the card alone. */
  showMore?: boolean;
  /** Of the card's frame. */
  styles?: CSSProperties;
  /** The card shows what the phone knows of the adviser, which may be out of date. */
  onFailure?: () => void;
}

/** The adviser's business card as customers see it. */
export function MarketingPageCard(_props: Props) {
  return null;
}
