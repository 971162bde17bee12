/*
 * Condenses an activity's day, weekday and town into one line for the list form of the card.
 */
import { convertDate, image } from "@/common";
import type { Activity } from "@/net/records/Activity";
import styles from "./ActivityPlace.module.css";

/** The day and the town of an activity, in one line. */
export function ActivityPlace({ activity }: { activity: Activity }) {
  // The town needs both names. 浙江省 and 杭州市 give 浙江省·杭州市, while 上海 twice is shown once.
  const { startTime, week, provinceName, cityName } = activity;
  return (
    <span className={styles.line}>
      <span>
        <img src={image.icon.time} alt="" />
        {convertDate(startTime, "yyyy.mm.dd") ?? "-"} {week}
      </span>
      {provinceName && cityName && (
        <span>
          <img src={image.icon.position} alt="" />
          {provinceName === cityName ? cityName : `${provinceName}·${cityName}`}
        </span>
      )}
    </span>
  );
}
