/*
 * Draws the date wheels of antd-mobile between two fixed limits and passes each picked date on
 * unchanged; the parent holds the chosen date and returns it as `date`.
 */
import { DatePickerView } from "antd-mobile";
import { dateLabel, EARLIEST_DATE, LATEST_DATE, precisionOf } from "./dateLabels";

export interface DateWheelsProps {
  /** "date" or "datetime". */
  mode?: string;
  date: Date;
  onPick: (date: Date) => void;
}

export default function ReadyDateWheels({ mode, date, onPick }: DateWheelsProps) {
  return (
    <DatePickerView
      precision={precisionOf(mode)}
      min={EARLIEST_DATE}
      max={LATEST_DATE}
      value={date}
      renderLabel={dateLabel}
      onChange={onPick}
    />
  );
}
