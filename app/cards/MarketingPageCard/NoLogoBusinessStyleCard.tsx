import { image } from "@/common";
import type { CardInfo } from "./cardInfo";
import { AdviserLines, CompanyLines } from "./CardLines";
import { CardPicture } from "./CardPicture";
import styles from "./NoLogoBusinessStyleCard.module.css";

/** Shows the portrait in the card's full height. */
export const NoLogoBusinessStyleCard = (info: CardInfo) => (
  <div className={styles.card}>
    <CardPicture source={info.avator} fallback={image.leads.defaultHeadImg} className={styles.portrait} />
    <div className={styles.texts}>
      <AdviserLines {...info} />
      <CompanyLines {...info} />
    </div>
  </div>
);
