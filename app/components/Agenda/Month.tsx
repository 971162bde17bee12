import dayjs from "dayjs";
import { memo, useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { image } from "@/common";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { useToday } from "../useToday";
import { daysOnPage, dayTitle, firstOfMonth, weekRowOnPage } from "./days";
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
  /** Called with the first day of the month that shows, also at first. */
  onMonthChange?: (firstDay: string) => void;
  onDayPress: (day: string) => void;
}

export const Month = memo(function Month(props: MonthProps) {
  const { selected, markDays, isOpen, onCalendarScrollableChange, onMonthChange, onDayPress } = props;
  /** True while the month opens or closes. Only this is animated, not the change to another week. */
  const [isMoving, setMoving] = useState(false);
  const [isPulled, setPulled] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  const selectedMonth = firstOfMonth(selected);
  const [previousDay, setPreviousDay] = useState(selected);
  /** The first day of the month that shows. The adviser can turn to another month until another day is selected. */
  const [month, setMonth] = useState(selectedMonth);
  if (selected !== previousDay) {
    setPreviousDay(selected);
    setMonth(selectedMonth);
  }
  const reportMonth = useEffectEvent((firstDay: string) => onMonthChange?.(firstDay));
  useEffect(() => void reportMonth(month), [month]);
  const days = useMemo(() => daysOnPage(month), [month]);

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
    // Returns to the month of the selected day, because only its week shows in the closed calendar.
    setMonth(selectedMonth);
    onCalendarScrollableChange(opens);
  };
  const today = useToday();
  const week = weekRowOnPage(selected);
  // While only one week shows, the days of other weeks aren't rendered. This saves time while the list scrolls, because the
  // selected day changes often.
  const isShown = (index: number) => isOpen || isMoving || isPulled || Math.floor(index / 7) === week;
  return (
    <div ref={area} className={styles.month} data-open={isOpen || undefined}>
      <div
        className={styles.pages}
        data-moving={isMoving || undefined}
        style={{ "--week": week } as object}
        onTransitionEnd={() => setMoving(false)}
      >
        <div className={styles.head} inert={!isOpen}>
          <Turn name="上个月" onPress={() => setMonth(firstOfMonth(month, -1))} />
          {dayjs(month).format("YYYY年M月")}
          <Turn name="下个月" onPress={() => setMonth(firstOfMonth(month, 1))} />
        </div>
        <div className={styles.names}>
          {[..."日一二三四五六"].map((name) => (
            <span key={name}>{name}</span>
          ))}
        </div>
        <div className={styles.days}>
          {days.map((day, index) => (
            <div key={day} data-other={day.slice(0, 7) !== month.slice(0, 7) || undefined}>
              {isShown(index) && (
                <Day day={day} isToday={day === today} isSelected={day === selected} isMarked={markDays.has(day)} onPress={onDayPress} />
              )}
            </div>
          ))}
        </div>
      </div>
      <MonthKnob isOpen={isOpen} onPull={pull} onChange={change} />
    </div>
  );
});

const Turn = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <BaseTouchable aria-label={name} className={styles.turn} debounceMillisecond={0} onPress={onPress}>
    <img src={image.icon.arrow} alt="" />
  </BaseTouchable>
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
