import { MarketingPageCard, type CardHolder } from "@/cards/cardLibrary";
import styles from "./SharedCard.module.css";

interface Props {
  holder: CardHolder;
  /** Its place stays empty until there is one. */
  code?: string;
}

/** The business card with the code that opens it. */
export const SharedCard = ({ holder, code }: Props) => (
  <div className={styles.card}>
    <MarketingPageCard holder={holder} showMore={false} styles={{ borderRadius: 0 }} />
    <div className={styles.code} data-waits={code ? undefined : ""}>
      {code ? <img src={code} alt="名片码" /> : <i />}
      <span>长按识别小程序</span>
    </div>
  </div>
);
