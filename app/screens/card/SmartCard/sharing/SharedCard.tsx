import { MarketingPageCard, type CardStore } from "@/cards/cardLibrary";
import type { SharedCode } from "@/screen/services/CurrentCode";
import styles from "./SharedCard.module.css";

interface Props {
  cardStore: CardStore;
  /** The QR code. Its place stays empty until it has loaded. */
  code?: SharedCode;
}

/** The business card with the QR code that opens it. */
export const SharedCard = ({ cardStore, code }: Props) => (
  <div className={styles.card}>
    <MarketingPageCard cardStore={cardStore} showMore={false} styles={{ borderRadius: 0 }} />
    <div className={styles.code} data-waits={code ? undefined : ""}>
      {code ? <img src={code.picture} alt="名片码" /> : <i />}
      <span>{code?.isOnWeb ? "长按识别二维码" : "长按识别小程序"}</span>
    </div>
  </div>
);
