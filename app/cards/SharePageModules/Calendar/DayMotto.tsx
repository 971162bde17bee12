import type { CalendarBlock } from "../PageBlock";
import { dayTexts } from "./dayTexts";
import styles from "./DayMotto.module.css";

interface Props {
  data: CalendarBlock;
  /** The address of a picture. Its colour must suit the background, like that of `quotationMark`. */
  circle: string;
  quotationMark: string;
}

/** The date on the left, the thought for the day on the right. */
export function DayMotto({ data: { date, calendarTitle, calendarContent }, circle, quotationMark }: Props) {
  const { month, day, weekday } = dayTexts(date);
  return (
    <div className={styles.motto}>
      <img src={circle} alt="" />
      <div className={styles.date}>
        <span>{month}</span>
        <span>
          <b>{day}</b> 日
        </span>
        <span>{weekday}</span>
      </div>
      <div className={styles.thought}>
        <strong>
          <img src={quotationMark} alt="" />
          <span>{calendarTitle}</span>
        </strong>
        <p data-lines={3}>{calendarContent}</p>
      </div>
    </div>
  );
}
