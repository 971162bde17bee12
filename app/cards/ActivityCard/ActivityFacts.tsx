/*
 * Lists an activity's details in rows, each led by an icon. The row with the time also holds the
 * calendar button, which is drawn even if `onCalendarPress` is missing.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Activity } from "@/net/records/Activity";
import { activityTime } from "./activityTime";
import styles from "./ActivityFacts.module.css";

interface Props {
  activity: Activity;
  onCalendarPress?: () => void;
}

/** The time and place of an activity, the number of people who can take part, and the summary. */
export function ActivityFacts({ activity, onCalendarPress }: Props) {
  // Address and summary vanish if they are missing or empty, whereas the number of people keeps
  // its row: 60 shows as 60, but 0 and undefined both become 不限.
  const { addressStr, invitePeopleNum, summary } = activity;
  return (
    <>
      <span className={styles.fact}>
        <img src={image.icon.time} alt="时间" />
        <span>{activityTime(activity)}</span>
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
