import { image } from "@/common";
import type { CardInfo } from "./cardInfo";
import { AdviserLines } from "./CardLines";
import { CardPicture } from "./CardPicture";
import styles from "./MinimalismStyleCard.module.css";

/** Shows the adviser without the enterprise. */
export const MinimalismStyleCard = (info: CardInfo) => (
  <div className={styles.card}>
    <AdviserLines {...info} />
    <CardPicture source={info.avator} fallback={image.leads.defaultLandscapeHeadImg} className={styles.portrait} />
  </div>
);
