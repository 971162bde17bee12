import type { ReactNode } from "react";
import { image, shortened, twoDigits } from "@/common";
import type { RankedAdviser } from "@/net/records/TalentRank";
import { RoundPicture } from "@/uiKit";
import styles from "./RankRow.module.css";

/** Names with at least this many characters are shortened. */
const NAME_LENGTH = 7;
const RED_RANKS = 3;

const { firstCrown, secondCrown, thirdCrown } = image.talent;
const crowns = [firstCrown, secondCrown, thirdCrown];

/** The column titles of the rows. */
export const RankCaptions = () => (
  <div className={`${styles.row} ${styles.captions}`}>
    <span>排名</span>
    <span>姓名</span>
    <span>线索数</span>
  </div>
);

interface Props {
  rank: RankedAdviser;
  /** The position in the list, starting at 1. Differs from `ordinal` if several advisers share a rank. */
  place: number;
  /** The praise button. */
  children: ReactNode;
}

export function RankRow({ rank: { avatar, name, num = 0, ordinal }, place, children }: Props) {
  const crown = crowns[place - 1];
  return (
    <div className={styles.row}>
      <span className={styles.place}>{twoDigits(place)}</span>
      <span className={styles.person}>
        <span className={crown && styles.crown} style={crown ? { backgroundImage: `url("${crown}")` } : undefined}>
          <RoundPicture uri={avatar} size={32} pixels={64} />
        </span>
        <span data-lines={1}>{shortened(name, NAME_LENGTH)}</span>
      </span>
      <span className={`${styles.count} ${ordinal <= RED_RANKS ? styles.topRank : ""}`}>{num}</span>
      {children}
    </div>
  );
}
