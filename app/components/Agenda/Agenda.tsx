import { type ReactNode, startTransition, useCallback, useEffect, useEffectEvent, useMemo, useRef } from "react";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import { useToday } from "../useToday";
import { type RowsHandle, VirtualRows } from "../VirtualRows/VirtualRows";
import { dayTitle } from "./days";
import { Month, type MonthProps } from "./Month";
import styles from "./Agenda.module.css";

interface AgendaProps<Item extends { day: string }> extends MonthProps {
  /** Sorted by day. */
  items: readonly Item[];
  /** All rows render again if this function changes, so pass a new one only if the rows must look different. */
  renderItem: (item: Item) => ReactNode;
  /** Called when the adviser scrolls to another day. */
  onDayChange: (day: string) => void;
  /** Called when the list is pulled down, to load earlier entries. */
  onRefresh: () => Promise<void>;
}

/** Time in milliseconds for which a day must stay at the top of the list before the calendar selects it. */
const SELECT_DAY_DELAY_MS = 100;

/**
 * A month's calendar above a list of entries. Pressing a day scrolls to its entries, and scrolling selects the day at
 * the top. All days are "YYYY-MM-DD".
 */
export function Agenda<Item extends { day: string }>({ items, renderItem, onDayChange, onRefresh, ...month }: AgendaProps<Item>) {
  const { selected, onDayPress } = month;
  const rows = useRef<RowsHandle>(null);
  /** True after the adviser has scrolled the list, false after code has scrolled it. Only the adviser's scrolling selects a day. */
  const isScrolledByUser = useRef(false);
  /**
   * Days passed to `onDayChange` that haven't come back as `selected` yet. The list doesn't scroll to them, because the
   * adviser has already scrolled there.
   */
  const reportedDays = useRef<string[]>([]);
  const timer = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showDay = useEffectEvent((day = selected, all = items) => {
    const index = all.findIndex((item) => item.day >= day);
    clearTimeout(timer.current);
    isScrolledByUser.current = false;
    reportedDays.current = [];
    if (index >= 0) rows.current?.showRow(index);
  });
  const firstDay = useRef<string>(undefined);
  const updateItems = useEffectEvent((all: readonly Item[]) => {
    const isSameList = all[0]?.day === firstDay.current;
    firstDay.current = all[0]?.day;
    // A reload keeps the adviser's scroll position.
    if (!isSameList || !isScrolledByUser.current) showDay(undefined, all);
  });
  useEffect(() => updateItems(items), [items]);
  useEffect(() => {
    const count = reportedDays.current.lastIndexOf(selected) + 1;
    if (count > 0) reportedDays.current.splice(0, count);
    else showDay(selected);
  }, [selected]);

  const selectDayOfRow = (index: number) => {
    const day = items[index]?.day;
    clearTimeout(timer.current);
    if (!isScrolledByUser.current || !day || day === (reportedDays.current.at(-1) ?? selected)) return;
    timer.current = window.setTimeout(() => {
      reportedDays.current.push(day);
      // Scrolling the rows is more urgent than updating the calendar.
      startTransition(() => onDayChange(day));
    }, SELECT_DAY_DELAY_MS);
  };
  const startScrolling = () => {
    isScrolledByUser.current = true;
  };
  const pressDay = useCallback(
    (day: string) => {
      isScrolledByUser.current = false;
      onDayPress(day);
    },
    [onDayPress],
  );

  const today = useToday();
  const drawRow = useMemo(
    () => (item: Item, index: number) => (
      <>
        {item.day !== items[index - 1]?.day && <h2 className={styles.day}>{dayTitle(item.day, today)}</h2>}
        {renderItem(item)}
      </>
    ),
    [items, renderItem, today],
  );
  return (
    <div className={styles.agenda}>
      <Month {...month} onDayPress={pressDay} />
      <div className={styles.list} onPointerDown={startScrolling} onWheel={startScrolling}>
        <PullToRefresh onRefresh={onRefresh}>
          <VirtualRows handle={rows} items={items} drawRow={drawRow} onFirstRow={selectDayOfRow} />
        </PullToRefresh>
      </div>
    </div>
  );
}
