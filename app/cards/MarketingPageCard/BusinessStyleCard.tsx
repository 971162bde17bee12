import { image } from "@/common";
import type { CardInfo } from "./cardInfo";
import { AdviserLines, CompanyLines } from "./CardLines";
import { CardPicture } from "./CardPicture";
import styles from "./BusinessStyleCard.module.css";

/** Shows the portrait beside the adviser's name, and the enterprise below. */
export const BusinessStyleCard = (info: CardInfo) => (
  <>
    <div className={styles.adviser}>
      <CardPicture source={info.avator} fallback={image.leads.defaultHeadImg} className={styles.portrait} />
      <div className={styles.texts}>
        <CardPicture source={info.companyLogo} className={styles.logo} />
        <AdviserLines {...info} />
      </div>
    </div>
    <div className={styles.company}>
      <CompanyLines {...info} />
      {(info.belongToName || info.ispLogo) && (
        <div className={styles.parent}>
          {info.belongToName}
          <CardPicture source={info.ispLogo} className={styles.parentLogo} />
        </div>
      )}
    </div>
  </>
);
