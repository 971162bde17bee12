import type { CardInfo } from "./cardInfo";
import { AdviserLines, CompanyLines } from "./CardLines";
import { CardPicture } from "./CardPicture";
import styles from "./SimpleStyleCard.module.css";

/** Shows the enterprise's logo instead of a portrait. */
export const SimpleStyleCard = (info: CardInfo) => (
  <div className={styles.card}>
    <div className={styles.adviser}>
      <AdviserLines {...info} />
      <CardPicture source={info.companyLogo} className={styles.logo} />
    </div>
    <CompanyLines {...info} />
  </div>
);
