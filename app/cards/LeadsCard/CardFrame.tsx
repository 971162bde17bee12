/*
 * Lays out a card from its face, a toggle, the visitors and the details, which are mounted only
 * while the card is open.
 */
import { useState, type ReactNode } from "react";
import { image } from "@/common";
import { BackgroundImage } from "@/uiKit";
import { CardToggle } from "../MarketingPageCard/more/CardToggle";
import styles from "./LeadsCard.module.css";

interface Props {
  face: ReactNode;
  /** A `VisitorRow`. */
  visitors: ReactNode;
  expandBusinessCard?: boolean;
  /** The details, which can be unfolded. */
  children: ReactNode;
}

const faceSize = { width: "100%", height: 176 };

/** The frame of the adviser's and the company's card. */
export function CardFrame({ face, visitors, expandBusinessCard = false, children }: Props) {
  const [{ isOpen, lastProp }, setOpening] = useState({ isOpen: expandBusinessCard, lastProp: expandBusinessCard });
  // The user's choice holds until the prop changes, and then the prop wins. Storing the new prop
  // in the same update makes the condition false on the next pass, so that setting state during
  // rendering doesn't loop.
  if (lastProp !== expandBusinessCard) setOpening({ isOpen: expandBusinessCard, lastProp: expandBusinessCard });
  return (
    <article className={styles.card}>
      <BackgroundImage source={image.leads.cardBackground} style={faceSize}>
        {face}
      </BackgroundImage>
      <CardToggle isOpen={isOpen} onPress={() => setOpening({ isOpen: !isOpen, lastProp })} />
      {visitors}
      {isOpen && children}
    </article>
  );
}
