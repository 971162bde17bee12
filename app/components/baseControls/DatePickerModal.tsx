import { DatePicker } from "antd-mobile";
import { dateLabel, EARLIEST_DATE, LATEST_DATE, precisionOf } from "./dateLabels";
import { useBackKey } from "./useBackKey";

interface DatePickerModalProps {
  /** "date" or "datetime". */
  mode?: string;
  isVisible: boolean;
  /** Where the wheels stand at first; now when absent. */
  date?: Date;
  onConfirm: (date: Date) => void;
  onCancel?: () => void;
}

export function DatePickerModal({ mode, isVisible, date, onConfirm, onCancel }: DatePickerModalProps) {
  useBackKey(isVisible, onCancel);
  return (
    <DatePicker
      visible={isVisible}
      precision={precisionOf(mode)}
      min={EARLIEST_DATE}
      max={LATEST_DATE}
      value={date ?? null}
      renderLabel={dateLabel}
      onConfirm={onConfirm}
      onCancel={onCancel}
    />
  );
}
