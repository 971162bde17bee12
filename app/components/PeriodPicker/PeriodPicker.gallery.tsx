/*
 * A gallery sample in which one text opens the period picker and then shows either the confirmed
 * period or the reason for a refusal.
 */
import { useRef, useState } from "react";
import { DateX } from "@/common/DateX";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { PeriodPicker, type PeriodPickerHandle } from "./PeriodPicker";

const write = (date: Date) => new DateX(date.getTime()).format("YYYY.MM.DD");

function CustomPeriod() {
  const picker = useRef<PeriodPickerHandle>(null);
  const [text, setText] = useState("自定义时间段");
  // `valid` has to show the message itself, since the picker only stays open on false. Equal dates
  // pass, so a period of one day is allowed.
  const valid = (start: Date, end: Date) => {
    if (start > end) setText("结束时间不能早于开始时间");
    return start <= end;
  };
  return (
    <div style={{ height: 360, padding: 12, background: "#fff" }}>
      <BaseTouchable onPress={() => picker.current?.show()}>{text}</BaseTouchable>
      <PeriodPicker ref={picker} valid={valid} onPickerConfirm={(start, end) => setText(`${write(start)}-${write(end)}`)} />
    </div>
  );
}

export default { 访问趋势的时间段: <CustomPeriod /> };
