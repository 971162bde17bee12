import type { ComponentType, CSSProperties, ReactNode } from "react";
import { enumType } from "@/common";
import { BusinessStyleCard } from "./BusinessStyleCard";
import type { CardInfo } from "./cardInfo";
import { MinimalismStyleCard } from "./MinimalismStyleCard";
import { NoLogoBusinessStyleCard } from "./NoLogoBusinessStyleCard";
import { SelfdomStyleCard } from "./SelfdomStyleCard";
import { SimpleStyleCard } from "./SimpleStyleCard";
import styles from "./StyledCard.module.css";

const { Simple, Selfdom, Minimalism, NoLogoBusiness } = enumType.MarketingPageCardStyle;

/** Any other style is drawn as `Business`. */
const renderers: Partial<Record<number, ComponentType<CardInfo>>> = {
  [Simple]: SimpleStyleCard,
  [Selfdom]: SelfdomStyleCard,
  [Minimalism]: MinimalismStyleCard,
  [NoLogoBusiness]: NoLogoBusinessStyleCard,
};

interface Props {
  cardStyle?: number | string;
  cardInfo: CardInfo;
  style?: CSSProperties;
  /** What stands below, whichever the style. */
  children?: ReactNode;
}

export function StyledCard({ cardStyle, cardInfo, style, children }: Props) {
  const Renderer = renderers[Number(cardStyle)] ?? BusinessStyleCard;
  return (
    <div className={styles.card} style={style}>
      <Renderer {...cardInfo} />
      {children}
    </div>
  );
}
