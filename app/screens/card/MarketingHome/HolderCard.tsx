/*
 * Draws a business card that can be pressed, and draws it again whenever the card store reports a
 * change. The caller owns the store and decides what a press does.
 */
import { useSyncExternalStore } from "react";
import type { CardStore } from "@/cards/cardLibrary";
import { BaseTouchable } from "@/components/baseControls";
import { CardFace } from "@/components/BusinessCard/CardFace";
import styles from "./MarketingHome.module.css";

/** The adviser's business card, as it is now. */
export function HolderCard({ holder, onPress }: { holder: CardStore; onPress: () => void }) {
  const user = useSyncExternalStore(holder.subscribe, holder.read);
  return (
    <BaseTouchable className={styles.card} aria-label="分享名片" onPress={onPress}>
      <CardFace user={user} />
    </BaseTouchable>
  );
}
