import { MarketingPageCard, type CardStore } from "@/cards/cardLibrary";
import { Fitted } from "./Fitted";
import styles from "./CardThumbnail.module.css";

/** The business card in the shape in which WeChat shows it. */
export const CardThumbnail = ({ holder }: { holder: CardStore }) => (
  <div className={styles.frame}>
    <Fitted>
      <MarketingPageCard holder={holder} showMore={false} />
    </Fitted>
  </div>
);
