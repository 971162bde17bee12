import { useState, type ReactNode } from "react";
import { image, listOf } from "@/common";
import { BackgroundImage } from "@/uiKit";
import { CardToggle } from "../MarketingPageCard/more/CardToggle";
import { VisitorRow } from "../MarketingPageCard/more/VisitorRow";
import type { Visited } from "./readings";
import styles from "./LeadsCard.module.css";

interface Props extends Partial<Visited> {
  face: ReactNode;
  likeCount?: number;
  expandBusinessCard?: boolean;
  /** The details. */
  children: ReactNode;
}

const faceSize = { width: "100%", height: 176 };

/** What both cards are made of: the face, who has looked at it, and the details, which unfold. */
export function CardFrame({ face, visitors, likeCount = 0, expandBusinessCard = false, children }: Props) {
  const [{ isOpen, wanted }, setOpening] = useState({ isOpen: expandBusinessCard, wanted: expandBusinessCard });
  if (wanted !== expandBusinessCard) setOpening({ isOpen: expandBusinessCard, wanted: expandBusinessCard });
  const pictures = listOf(visitors?.content).map(({ avatar }) => avatar);
  return (
    <article className={styles.card}>
      <BackgroundImage source={image.leads.cardBackground} style={faceSize}>
        {face}
      </BackgroundImage>
      <CardToggle isOpen={isOpen} onPress={() => setOpening({ isOpen: !isOpen, wanted })} />
      <VisitorRow total={visitors?.totalElements ?? 0} pictures={pictures} likeCount={likeCount} />
      {isOpen && children}
    </article>
  );
}
