import { image, shortened } from "@/common";
import type { RankedAdviser } from "@/net/records/TalentRank";
import { RoundPicture } from "@/uiKit";
import styles from "./Champion.module.css";

/** Names with at least this many characters are shortened. */
const NAME_LENGTH = 9;

/** The adviser in first place. */
export const Champion = ({ champion: { avatar, name, num = 0 } }: { champion: RankedAdviser }) => (
  <div className={styles.champion}>
    <div className={styles.card} style={{ backgroundImage: `url("${image.talent.topCard}")` }}>
      <div className={styles.figure}>
        <span>
          第<b>1</b>名
        </span>
        <small>排名</small>
      </div>
      <div className={styles.person}>
        <span className={styles.crown} style={{ backgroundImage: `url("${image.talent.topCrown}")` }}>
          <RoundPicture uri={avatar} size={64} pixels={144} />
        </span>
        <strong data-lines={1}>{shortened(name, NAME_LENGTH)}</strong>
      </div>
      <div className={styles.figure}>
        <b>{num}</b>
        <small>线索数</small>
      </div>
    </div>
  </div>
);
