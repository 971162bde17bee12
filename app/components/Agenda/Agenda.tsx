import { type ReactNode, startTransition, useCallback, useEffect, useEffectEvent, useMemo, useRef } from "react";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import { type RowsHandle, VirtualRows } from "../VirtualRows/VirtualRows";
import { dayTitle } from "./days";
import { Month, type MonthProps } from "./Month";
import styles from "./Agenda.module.css";

interface AgendaProps<Item extends { day: string }> extends MonthProps {
  /** In the order of their days. */
  items: readonly Item[];
  /** Rows are drawn again only when it changes. */
  renderItem: (item: Item) => ReactNode;
  /** The adviser has scrolled to another day. */
  onDayChange: (day: string) => void;
  /** Asks for what was before. */
  onRefresh: () => Promise<void>;
}

/** A flick passes many days: the month follows to the first at which it slows down. */
const DAY_REST_MS = 100;

/**
 * A month above the entries of its days: a press on a day brings its entries to the top, and scrolling moves the
 * selected day. All days are "YYYY-MM-DD".
 */
export function Agenda<Item extends { day: string }>({ items, renderItem, onDayChange, onRefresh, ...month }: AgendaProps<Item>) {
  const { selected, onDayPress } = month;
  const rows = useRef<RowsHandle>(null);
  /** Only a hand that scrolls picks a day: the list also moves by itself. */
  const isByHand = useRef(false);
  /** The days that it has scrolled over, until each comes back as the selected one, if it does. */
  const passed = useRef<string[]>([]);
  const pause = useRef(0);
  useEffect(() => () => clearTimeout(pause.current), []);

  const showDay = useEffectEvent((day = selected, all = items) => {
    const index = all.findIndex((item) => item.day >= day);
    clearTimeout(pause.current);
    isByHand.current = false;
    passed.current = [];
    if (index >= 0) rows.current?.showRow(index);
  });
  const firstDay = useRef<string>(undefined);
  const takeItems = useEffectEvent((all: readonly Item[]) => {
    const isSameList = all[0]?.day === firstDay.current;
    firstDay.current = all[0]?.day;
    // A reload keeps the place to which the adviser has scrolled.
    if (!isSameList || !isByHand.current) showDay(undefined, all);
  });
  useEffect(() => takeItems(items), [items]);
  useEffect(() => {
    const count = passed.current.lastIndexOf(selected) + 1;
    if (count > 0) passed.current.splice(0, count);
    else showDay(selected);
  }, [selected]);

  const follow = (index: number) => {
    const day = items[index]?.day;
    clearTimeout(pause.current);
    if (!isByHand.current || !day || day === (passed.current.at(-1) ?? selected)) return;
    pause.current = window.setTimeout(() => {
      passed.current.push(day);
      // The rows come first.
      startTransition(() => onDayChange(day));
    }, DAY_REST_MS);
  };
  const touch = () => {
    isByHand.current = true;
  };
  const pressDay = useCallback(
    (day: string) => {
      isByHand.current = false;
      onDayPress(day);
    },
    [onDayPress],
  );

  const drawRow = useMemo(
    () => (item: Item, index: number) => (
      <>
        {item.day !== items[index - 1]?.day && <h2 className={styles.day}>{dayTitle(item.day)}</h2>}
        {renderItem(item)}
      </>
    ),
    [items, renderItem],
  );
  return (
    <div className={styles.agenda}>
      <Month {...month} onDayPress={pressDay} />
      <div className={styles.list} onPointerDown={touch} onWheel={touch}>
        <PullToRefresh onRefresh={onRefresh}>
          <VirtualRows handle={rows} items={items} drawRow={drawRow} onFirstRow={follow} />
        </PullToRefresh>
      </div>
    </div>
  );
}
