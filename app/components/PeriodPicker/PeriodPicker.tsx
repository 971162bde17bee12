/*
 * A dialog that asks for a start day and then an end day, using the same wheels for both. `period`
 * holds both days and `step` selects the one that the wheels edit. Confirming or cancelling stores
 * a callback and closes the dialog, and the callback runs once the overlay reports that it has
 * closed. Dismissing the overlay calls neither callback.
 */
import { useImperativeHandle, useRef, useState, type CSSProperties, type Ref } from "react";
import { theme } from "@/common/theme";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Overlay } from "../Overlay/Overlay";
import { SButton } from "../SButton/SButton";
import { readDay, toDate, toExistingDay, type CalendarDay } from "./calendarDay";
import { DateWheels } from "./DateWheels";
import styles from "./PeriodPicker.module.css";

export interface PeriodPickerHandle {
  show(): void;
}

type PeriodCallback<Answer = void> = (start: Date, end: Date) => Answer;
type Texts = readonly [year: string, month: string, day: string];

interface PeriodPickerProps {
  unit?: Texts;
  /** The initial date of both steps, with the units: ["2024年", "3月", "5日"]. By default today. */
  selectedValue?: Texts;
  startYear?: number;
  /**
   * Also replaces a year outside the range: with 1990 to 2025, 1980 becomes 2025.
   */
  endYear?: number;
  itemHeight?: number;
  itemTextColor?: string;
  itemSelectedColor?: string;
  /**
   * Returns whether the period is allowed. If not, the dialog stays open, so the function should also show a message. Without
   * this function, no period can be confirmed.
   */
  valid?: PeriodCallback<boolean>;
  onPickerConfirm?: PeriodCallback;
  /**
   * Receives the days as they stand, without asking `valid`, so the end may be before the start.
   */
  onPickerCancel?: PeriodCallback;
  ref?: Ref<PeriodPickerHandle>;
}

const steps = ["开始时间", "结束时间"] as const;
const chineseUnits: Texts = ["年", "月", "日"];
const thisYear = () => new Date().getFullYear();

export function PeriodPicker(props: PeriodPickerProps) {
  const { unit = chineseUnits, selectedValue, startYear = 1990, endYear = thisYear(), valid, onPickerConfirm, onPickerCancel } = props;
  const years = { startYear, endYear };
  const [isOpen, setIsOpen] = useState(false);
  const [step, setStep] = useState(0);
  // `selectedValue` is read only at the first render. Later changes to it don't move the wheels.
  const [period, setPeriod] = useState(() => {
    const first = toExistingDay(readDay(selectedValue), years);
    return [first, first] as const;
  });
  const [start, end] = period;

  // The work that waits for the end of closing. It is a ref because changing it needs no render.
  const afterClosing = useRef<() => void>(undefined);
  const runAfterClosing = () => {
    afterClosing.current?.();
    afterClosing.current = undefined;
  };
  const closeWith = (callback?: PeriodCallback) => {
    // The step returns to the first one only after closing, so the wheels don't switch while the
    // dialog is still disappearing. The days are those of the render in which the button was
    // pressed.
    afterClosing.current = () => {
      setStep(0);
      callback?.(toDate(start), toDate(end));
    };
    setIsOpen(false);
  };
  const confirm = () => {
    if (valid?.(toDate(start), toDate(end))) closeWith(onPickerConfirm);
  };
  const show = () => {
    // If the picker is shown again before the overlay has reported its closing, the waiting
    // callback runs first, so its answer isn't lost and the first step is shown.
    runAfterClosing();
    setIsOpen(true);
  };
  useImperativeHandle(props.ref, () => ({ show }));

  // Replaces only the day of the current step. The other one isn't adjusted, so the order of the
  // two is left to `valid`.
  const choose = (day: CalendarDay) => setPeriod(step === 0 ? [day, end] : [start, day]);
  return (
    <Overlay isOpen={isOpen} label="选择时间段" onDismiss={() => setIsOpen(false)} onClosed={runAfterClosing}>
      <div className={styles.dialog} style={looks(props)}>
        <div className={styles.title}>
          <BaseTouchable className={styles.cancel} onPress={() => closeWith(onPickerCancel)}>
            取消
          </BaseTouchable>
          <div className={styles.tabs} role="tablist" aria-label="时间段" data-step={step}>
            {steps.map((label, index) => (
              <SButton key={label} role="tab" aria-selected={index === step} onPress={() => setStep(index)}>
                {label}
              </SButton>
            ))}
          </div>
          <BaseTouchable className={styles.next} onPress={step === 0 ? () => setStep(1) : confirm}>
            {step === 0 ? "下一步" : "确认"}
          </BaseTouchable>
        </div>
        <DateWheels key={step} value={step === 0 ? start : end} onChange={choose} years={years} unit={unit} />
      </div>
    </Overlay>
  );
}

/**
 * Passes the look to the style sheet as custom properties, which `CSSProperties` doesn't know,
 * hence the cast. An entry of 40 px gives wheels of 200 px plus the part that scales with
 * `--unit`.
 */
function looks({ itemHeight = 40, itemTextColor = "#333333", itemSelectedColor = theme.color.main }: PeriodPickerProps) {
  return {
    "--wheel-height": `calc(${5 * itemHeight}px + 15 * var(--unit))`,
    "--entry-height": `${itemHeight}px`,
    "--entry-color": itemTextColor,
    "--selected-color": itemSelectedColor,
  } as CSSProperties;
}
