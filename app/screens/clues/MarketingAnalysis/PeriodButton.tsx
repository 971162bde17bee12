/*
 * Turns a press into a new period for the parent, which owns the current one. The action sheet
 * leads either straight to `onChange` or to the date picker, which gets `accepts` as its check and
 * `pick` as its confirm handler. The only state kept here is the label of the custom choice.
 */
import { useRef, useState } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { PeriodPickerHandle } from "@/components/PeriodPicker/PeriodPicker";
import { PeriodPicker, type Screen } from "@/uiKit";
import { customPeriod, validatePeriod, periodText, periodUntilToday, type Period } from "./period";
import styles from "./MarketingAnalysis.module.css";

export type PeriodButtonHost = Pick<Screen, "showActionSheet" | "showToast">;

interface Props {
  period: Period;
  onChange: (period: Period) => void;
  host: PeriodButtonHost;
}

/** Shows the period. When pressed, offers the last 7 or 30 days, or any other period. */
export function PeriodButton({ period, onChange, host }: Props) {
  const picker = useRef<PeriodPickerHandle>(null);
  // Remembers the last custom range, so the sheet still lists its dates after 近7天 has been chosen.
  const [customName, setCustomName] = useState("自定义筛选");
  const names = { week: "近7天", month: "近30天", custom: customName };

  // The fixed periods are computed inside the handlers, not while rendering, so a press after
  // midnight counts from the new day.
  const offer = () =>
    host.showActionSheet({
      choices: [
        { name: names.week, onPress: () => onChange(periodUntilToday("week")) },
        { name: names.month, onPress: () => onChange(periodUntilToday("month")) },
        { name: names.custom, onPress: () => picker.current?.show() },
      ],
      closeText: "取消",
    });
  const accepts = (start: Date, end: Date) => {
    // No message means valid. A start on the 7th with an end on the 6th shows a toast and returns
    // false.
    const fault = validatePeriod(start, end);
    if (fault) host.showToast(fault);
    return !fault;
  };
  const pick = (start: Date, end: Date) => {
    const picked = customPeriod(start, end);
    setCustomName(periodText(picked));
    onChange(picked);
  };
  return (
    <>
      <BaseTouchable className={styles.period} onPress={offer}>
        {names[period.choice]}
        <img src={image.leads.businessCardArrowDown} alt="" />
      </BaseTouchable>
      <PeriodPicker ref={picker} valid={accepts} onPickerConfirm={pick} />
    </>
  );
}
