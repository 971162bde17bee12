import { MarketingPageCard, type CardStore } from "@/cards/cardLibrary";
import { Fitted } from "./Fitted";
import styles from "./CardThumbnail.module.css";

/** The business card in the aspect ratio of WeChat's link cards. */
export const CardThumbnail = ({ cardStore }: { cardStore: CardStore }) => (
  <div className={styles.frame}>
    <Fitted>
      <MarketingPageCard cardStore={cardStore} showMore={false} />
    </Fitted>
  </div>
);
