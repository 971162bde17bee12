import { type ReactNode, type Ref, type UIEventHandler, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { DrawnRow, type DrawRow } from "./DrawnRow";
import { useVisibleRows } from "./useVisibleRows";
import styles from "./VirtualRows.module.css";

export interface RowsHandle {
  /** Brings the row to the upper edge, as far as there is enough below it. */
  showRow(index: number): void;
  scrollToTop(): void;
}

interface Props<Item> {
  ref?: Ref<HTMLDivElement>;
  handle?: Ref<RowsHandle>;
  items: readonly Item[];
  /** Rows are drawn again only when this changes, so it must be the same while nothing about them does. */
  drawRow: DrawRow<Item>;
  /** Where it is known before a row is drawn, so that somebody can scroll to one far off. */
  heightOf?: (item: Item) => number;
  header?: ReactNode;
  /** Below the header; stays at the top once it has got there. */
  pinnedHeader?: ReactNode;
  footer?: ReactNode;
  /** The row that stays at the top once it has got there; -1 is the header. */
  pinned?: number;
  columns?: number;
  inverted?: boolean;
  onScroll?: UIEventHandler;
  /** Another row has come to the upper edge. */
  onFirstRow?: (index: number) => void;
  /** Called when less than half of the visible length is left below: once for these rows, and again for each touch. */
  onNearEnd?: () => void;
}

/** A scroll area that has only the rows in and near its view in the document. They may be of any height. */
export function VirtualRows<Item>(props: Props<Item>) {
  const { ref, handle, items, drawRow, heightOf, header, pinnedHeader, footer, pinned, columns = 1, inverted } = props;
  const { onScroll, onFirstRow, onNearEnd } = props;
  const area = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => area.current!, []);

  // What stands before a pinned row is short, and the pinned one is always in the document.
  const lead = Math.min(pinned === undefined ? 0 : pinned + 1, items.length);
  const lines = Math.ceil((items.length - lead) / columns);
  const heightOfLine = heightOf && ((line: number) => heightOf(items[lead + line * columns]!));
  const above = lead + [header, pinnedHeader].filter((one) => one != null).length;
  const { rest, measure, visible, before, height, first, showLine, scrollToTop, isNearEnd } = useVisibleRows(
    area,
    lines,
    above,
    heightOfLine,
  );
  useImperativeHandle(handle, () => ({ showRow: (index) => showLine(Math.floor((index - lead) / columns)), scrollToTop }));
  const row = (index: number) => (
    <DrawnRow key={index} drawRow={drawRow} item={items[index] as Item} index={index} last={index + 1 === items.length} />
  );

  const firstRow = lead + first * columns;
  const tellFirst = useEffectEvent((index: number) => onFirstRow?.(index));
  useEffect(() => tellFirst(firstRow), [firstRow]);

  const told = useRef<readonly Item[]>(null);
  const tellNearEnd = () => {
    if (!isNearEnd) told.current = null;
    else if (items.length > 0 && told.current !== items) {
      told.current = items;
      onNearEnd?.();
    }
  };
  useEffect(tellNearEnd);

  return (
    <div
      ref={area}
      className={`${styles.area} ${inverted ? styles.inverted : ""}`}
      onScroll={onScroll}
      onTouchStart={() => {
        told.current = null;
        // At the very end nothing scrolls any more, and nothing is drawn anew.
        tellNearEnd();
      }}
    >
      {header != null && <div className={pinned === -1 ? styles.pinned : styles.line}>{header}</div>}
      {pinnedHeader != null && <div className={styles.pinned}>{pinnedHeader}</div>}
      {items.slice(0, lead).map((_, index) => (
        <div key={index} data-rows className={index === pinned ? styles.pinned : styles.line}>
          {row(index)}
        </div>
      ))}
      <div ref={rest} className={styles.rest} style={{ height, paddingTop: before }}>
        {visible.map((line) => (
          <div
            key={line}
            ref={measure}
            data-index={line}
            data-rows={columns === 1 || undefined}
            className={columns > 1 ? styles.columns : styles.line}
          >
            {items.slice(lead + line * columns, lead + (line + 1) * columns).map((_, column) => row(lead + line * columns + column))}
          </div>
        ))}
      </div>
      {footer && <div className={styles.line}>{footer}</div>}
    </div>
  );
}
