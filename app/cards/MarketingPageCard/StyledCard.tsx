/*
 * Draws a business card in the chosen style. The style's code selects a component from a table,
 * which gets the card's data as props, and any children follow it inside the same frame.
 */
import type { ComponentType, CSSProperties, ReactNode } from "react";
import { enumType } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { MarketingPageCardStyle } from "@/common/enumType/sharing";
import { BusinessStyleCard } from "./BusinessStyleCard";
import type { CardInfo } from "./cardInfo";
import { MinimalismStyleCard } from "./MinimalismStyleCard";
import { NoLogoBusinessStyleCard } from "./NoLogoBusinessStyleCard";
import { SelfdomStyleCard } from "./SelfdomStyleCard";
import { SimpleStyleCard } from "./SimpleStyleCard";
import styles from "./StyledCard.module.css";

const { Business, Simple, Selfdom, Minimalism, NoLogoBusiness } = enumType.MarketingPageCardStyle;

/**
 * The `Record` type demands a component for each `MarketingPageCardStyle`, so a new style doesn't
 * compile until it has an entry here.
 */
const renderers = byCode<Record<MarketingPageCardStyle, ComponentType<CardInfo>>>({
  [Business]: BusinessStyleCard,
  [Simple]: SimpleStyleCard,
  [Selfdom]: SelfdomStyleCard,
  [Minimalism]: MinimalismStyleCard,
  [NoLogoBusiness]: NoLogoBusinessStyleCard,
});

interface Props {
  cardStyle?: number | string;
  cardInfo: CardInfo;
  style?: CSSProperties;
  /** Shown below the card, in every style. */
  children?: ReactNode;
}

export function StyledCard({ cardStyle, cardInfo, style, children }: Props) {
  // The text "2" finds the same entry as the number 2. A missing style becomes `NaN`, which has no
  // entry, and gets the business style.
  const Renderer = renderers[Number(cardStyle)] ?? BusinessStyleCard;
  return (
    <div className={styles.card} style={style}>
      <Renderer {...cardInfo} />
      {children}
    </div>
  );
}
