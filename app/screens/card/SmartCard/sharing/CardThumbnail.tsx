import { useLayoutEffect, useRef, useSyncExternalStore } from "react";
import { MarketingPageCard, type CardHolder } from "@/cards/cardLibrary";
import styles from "./CardThumbnail.module.css";

/** Above and below the card together. */
const MARGINS = 28;

/** The business card in the shape in which WeChat shows it. A tall one is drawn smaller, so that all of it is seen. */
export function CardThumbnail({ holder }: { holder: CardHolder }) {
  const frame = useRef<HTMLDivElement>(null);
  const card = useRef<HTMLDivElement>(null);
  // Whatever changes on the card may change its height.
  useSyncExternalStore(holder.watch, holder.read);
  useLayoutEffect(() => {
    const room = frame.current!.clientHeight - MARGINS;
    card.current!.style.scale = String(Math.min(1, room / card.current!.offsetHeight));
  });
  return (
    <div ref={frame} className={styles.frame}>
      <div ref={card}>
        <MarketingPageCard holder={holder} showMore={false} />
      </div>
    </div>
  );
}
