import { image } from "@/common";
import { convertDate } from "@/common/displayText";
import { BaseTouchable } from "@/components/baseControls";
import type { Activity } from "@/net/records/Activity";
import styles from "./ActivityFacts.module.css";

interface Props {
  activity: Activity;
  onCalendarPress?: () => void;
}

const momentOf = (time: Activity["startTime"]) => convertDate(time, "yyyy.mm.dd hhmm") ?? "-";

/** When, where and for how many an activity is, line by line, and what it is about. */
export function ActivityFacts({ activity, onCalendarPress }: Props) {
  const { startTime, endTime, addressStr, invitePeopleNum, summary } = activity;
  return (
    <>
      <span className={styles.fact}>
        <img src={image.icon.time} alt="时间" />
        <span>
          {momentOf(startTime)} 至 {momentOf(endTime)}
        </span>
        <BaseTouchable aria-label="添加日历" onPress={onCalendarPress}>
          <img src={image.icon.calendar} alt="" />
        </BaseTouchable>
      </span>
      {addressStr && (
        <span className={styles.fact}>
          <img src={image.icon.position} alt="地址" />
          <span>{addressStr}</span>
        </span>
      )}
      <span className={styles.fact}>
        <img src={image.icon.people} alt="人数" />
        <span>{invitePeopleNum || "不限"}</span>
      </span>
      {summary && <span className={styles.summary}>{summary}</span>}
    </>
  );
}
