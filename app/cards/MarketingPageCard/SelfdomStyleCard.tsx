import { image } from "@/common";
import type { CardInfo } from "./cardInfo";
import { AdviserLines } from "./CardLines";
import { CardPicture } from "./CardPicture";
import styles from "./SelfdomStyleCard.module.css";

/** Shows the portrait across the whole card. */
export const SelfdomStyleCard = (info: CardInfo) => (
  <>
    <CardPicture source={info.avator} fallback={image.leads.defaultLandscapeHeadImg} className={styles.portrait} />
    <div className={styles.texts}>
      <AdviserLines {...info} isTitleBeside />
      <CardPicture source={info.companyLogo} className={styles.logo} />
    </div>
  </>
);
