import { useSyncExternalStore } from "react";
import type { CardHolder } from "@/cards/cardLibrary";
import { BaseTouchable } from "@/components/baseControls";
import { CardFace } from "@/components/BusinessCard/CardFace";
import styles from "./MarketingHome.module.css";

/** The adviser's business card, as it is now. */
export function HolderCard({ holder, onPress }: { holder: CardHolder; onPress: () => void }) {
  const user = useSyncExternalStore(holder.watch, holder.read);
  return (
    <BaseTouchable className={styles.card} aria-label="分享名片" onPress={onPress}>
      <CardFace user={user} />
    </BaseTouchable>
  );
}
