import { lazy, Suspense, useEffect } from "react";
import { DateX } from "@/common/DateX";
import type { DateWheelsProps } from "./ReadyDateWheels";

const HEIGHT = 240;

/** Their code is larger than that of all other rows of a form, so it comes after these. */
const loadWheels = () => import("./ReadyDateWheels").catch(() => ({ default: PhoneDateField }));
const LateWheels = lazy(loadWheels);

/** The wheels by which a date is chosen. */
export function DateWheels(props: DateWheelsProps) {
  return (
    <Suspense fallback={<div style={{ height: HEIGHT }} aria-busy />}>
      <LateWheels {...props} />
    </Suspense>
  );
}

/** For whoever will show the wheels once they are asked for. */
export function useDateWheelsSoon(): void {
  useEffect(() => void loadWheels(), []);
}

/** Where the wheels can't be had, the phone has its own way to choose a date. */
function PhoneDateField({ mode, date, onPick }: DateWheelsProps) {
  const [type, format] = mode === "datetime" ? ["datetime-local", "YYYY-MM-DDTHH:mm"] : ["date", "YYYY-MM-DD"];
  return (
    <input
      type={type}
      aria-label="日期"
      style={{ display: "block", width: "100%", height: 48 }}
      value={new DateX(date.getTime()).format(format)}
      onChange={({ target }) => target.value && onPick(new DateX(target.value).$date)}
    />
  );
}
