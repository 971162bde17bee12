import { useState } from "react";
import { Overlay } from "../Overlay/Overlay";
import { DateWheels } from "./DateWheels";
import { WheelSheet } from "./WheelSheet";

interface DatePickerModalProps {
  mode?: "date" | "datetime";
  isVisible: boolean;
  /** The initial date. Defaults to the current time. */
  date?: Date;
  onConfirm: (date: Date) => void;
  onCancel?: () => void;
}

export function DatePickerModal({ isVisible, ...wheels }: DatePickerModalProps) {
  return (
    <Overlay isOpen={isVisible} label="选择日期" onDismiss={wheels.onCancel}>
      <Wheels {...wheels} />
    </Overlay>
  );
}

/** Mounted again each time the dialog opens, so that an unconfirmed date is forgotten. */
function Wheels({ mode, date, onConfirm, onCancel }: Omit<DatePickerModalProps, "isVisible">) {
  const [picked, setPicked] = useState(() => date ?? new Date());
  return (
    <WheelSheet onCancel={onCancel} onConfirm={() => onConfirm(picked)}>
      <DateWheels mode={mode} date={picked} onPick={setPicked} />
    </WheelSheet>
  );
}
