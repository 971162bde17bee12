import { lazy, Suspense, useEffect } from "react";
import { DateX } from "@/common/DateX";
import type { DateWheelsProps } from "./LazyDateWheels";

const HEIGHT = 240;

/** Loaded separately, because the code of the wheels is larger than that of all other form rows. */
const loadWheels = () => import("./LazyDateWheels").catch(() => ({ default: PhoneDateField }));
const LazyWheels = lazy(loadWheels);

/** Wheels for choosing a date. */
export function DateWheels(props: DateWheelsProps) {
  return (
    <Suspense fallback={<div style={{ height: HEIGHT }} aria-busy />}>
      <LazyWheels {...props} />
    </Suspense>
  );
}

/** Loads the code of the wheels in advance. Used by components that open them later. */
export function usePreloadedDateWheels(): void {
  useEffect(() => void loadWheels(), []);
}

/** The phone's own date picker, used if the code of the wheels can't be loaded. */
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
