/*
 * Draws a visitor as a single pressable row that hands the whole record back to onPress. A missing
 * name, visit count or trust rank appears as a dash, while a missing duration counts as zero.
 * Search results differ in spacing and in the format of the duration.
 */
import { autoConvertTime, autoYMDhm } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { Visitor } from "@/net/records/Visitor";
import { RoundPicture } from "@/uiKit";
import styles from "./VisitorRow.module.css";

interface Props {
  visitor: Visitor;
  /** Search results show a duration as "02:05", other lists as "02分05秒". */
  isSearchResult?: boolean;
  onPress: (visitor: Visitor) => void;
}

/** A visitor, with their latest activity and the number and duration of their visits. */
export function VisitorRow({ visitor, isSearchResult = false, onPress }: Props) {
  // The result isn't used, but as a hook it has to run on each render, so keep it above any early
  // return.
  useToday();
  // A count or rank of 0 is shown as 0, because ?? replaces just null and undefined. An empty
  // nickName does become a dash, through ||.
  const { avatar, nickName, timeLastInteracted, activityDes, accessCount, accessTime, trustRank } = visitor;
  return (
    <BaseTouchable isRow className={styles.row} onPress={() => onPress(visitor)}>
      <RoundPicture uri={avatar} size={42} />
      <span className={styles.texts}>
        <span className={styles.who}>
          <strong data-lines={1}>{nickName || "-"}</strong>
          <time>
            最近访问:{isSearchResult ? "" : " "}
            {autoYMDhm(timeLastInteracted).trim()}
          </time>
        </span>
        <span className={styles.activity} data-lines={2}>
          {activityDes}
        </span>
        <span>互动次数:{accessCount ?? "-"}</span>
        <span>访问时长:{isSearchResult && !accessTime ? "0" : autoConvertTime(accessTime ?? 0, !isSearchResult)}</span>
      </span>
      <span className={styles.trust}>
        <strong>{trustRank ?? "-"}</strong>
        AI信任度
      </span>
    </BaseTouchable>
  );
}
