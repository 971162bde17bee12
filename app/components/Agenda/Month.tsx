import { Calendar, type CalendarRef } from "antd-mobile";
import { cloneElement, memo, type ReactElement, useEffect, useRef, useState } from "react";
import { image } from "@/common";
import { dayText } from "@/common/displayText";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { useToday } from "../useToday";
import { dayTitle, shiftDay, startOfWeek, weekRowOnPage } from "./days";
import { MonthKnob } from "./MonthKnob";
import styles from "./Month.module.css";

export interface MonthProps {
  selected: string;
  /** Days marked with a dot. */
  markDays: ReadonlySet<string>;
  /** If false, only the week of the selected day shows. */
  isOpen: boolean;
  /** Called when the adviser opens or closes the month. */
  onCalendarScrollableChange: (isOpen: boolean) => void;
  /** Called when another month shows, with the first day of that month. */
  onMonthChange?: (firstDay: string) => void;
  onDayPress: (day: string) => void;
}

export const Month = memo(function Month(props: MonthProps) {
  const { selected, markDays, isOpen, onCalendarScrollableChange, onMonthChange, onDayPress } = props;
  const calendar = useRef<CalendarRef>(null);
  /** True while the month opens or closes. Only this is animated, not the change to another week. */
  const [isMoving, setMoving] = useState(false);
  const [isPulled, setPulled] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  const month = selected.slice(0, "YYYY-MM".length);
  useEffect(() => calendar.current?.jumpTo(pageOf(month)), [month]);

  const pull = (part: number) => {
    setPulled(true);
    area.current!.style.setProperty("--open", String(part));
  };
  const change = (opens: boolean) => {
    const { style } = area.current!;
    const part = Number(style.getPropertyValue("--open") || isOpen);
    style.removeProperty("--open");
    setPulled(false);
    setMoving(part !== Number(opens));
    if (opens === isOpen) return;
    // Returns to the month of the selected day, because the adviser may have turned to another month.
    if (isOpen) calendar.current?.jumpTo(pageOf(month));
    onCalendarScrollableChange(opens);
  };
  const today = useToday();
  const sunday = startOfWeek(selected);
  const saturday = shiftDay(sunday, 6);
  const drawDay = (cell: ReactElement, { date }: { date: Date }) => {
    const day = dayText(date);
    // While only one week shows, the days of other weeks aren't rendered. This saves time while the list scrolls,
    // because the selected day changes often.
    if (!isOpen && !isMoving && !isPulled && (day < sunday || day > saturday)) return cloneElement(cell, undefined, null);
    const look = { isToday: day === today, isSelected: day === selected, isMarked: markDays.has(day) };
    return cloneElement(cell, undefined, <Day day={day} {...look} onPress={onDayPress} />);
  };
  return (
    <div ref={area} className={styles.month} data-open={isOpen || undefined}>
      <div
        className={styles.pages}
        data-moving={isMoving || undefined}
        style={{ "--week": weekRowOnPage(selected) } as object}
        onTransitionEnd={() => setMoving(false)}
      >
        <Calendar
          ref={calendar}
          cellRender={drawDay}
          prevYearButton={null}
          nextYearButton={null}
          prevMonthButton={<Turn name="上个月" />}
          nextMonthButton={<Turn name="下个月" />}
          onPageChange={(year, number) => onMonthChange?.(dayText(new Date(year, number - 1)))}
        />
      </div>
      <MonthKnob isOpen={isOpen} onPull={pull} onChange={change} />
    </div>
  );
});

function pageOf(month: string) {
  const [year, number] = month.split("-").map(Number);
  return { year: year!, month: number! };
}

/** The button for the previous or the next month. `Calendar` handles the press. */
const Turn = ({ name }: { name: string }) => (
  <button type="button" aria-label={name} className={styles.turn}>
    <img src={image.icon.arrow} alt="" />
  </button>
);

interface DayProps {
  day: string;
  isToday: boolean;
  isSelected: boolean;
  isMarked: boolean;
  onPress: (day: string) => void;
}

const Day = memo(function Day({ day, isToday, isSelected, isMarked, onPress }: DayProps) {
  return (
    <BaseTouchable
      className={styles.day}
      aria-label={`${dayTitle(day)}${isMarked ? "，有提醒" : ""}`}
      aria-current={isToday ? "date" : undefined}
      aria-pressed={isSelected}
      debounceMillisecond={0}
      onPress={() => onPress(day)}
    >
      <span className={styles.number}>{Number(day.slice(-2))}</span>
      {isMarked && <span className={styles.dot} />}
    </BaseTouchable>
  );
});
