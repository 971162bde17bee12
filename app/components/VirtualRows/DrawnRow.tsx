import { memo, type ReactNode } from "react";

export type DrawRow<Item> = (item: Item, index: number, last: boolean) => ReactNode;

interface Props<Item> {
  drawRow: DrawRow<Item>;
  item: Item;
  index: number;
  last: boolean;
}

/** Memoized, so that rows that stay in view aren't rendered again during scrolling. */
export const DrawnRow = memo(function DrawnRow<Item>({ drawRow, item, index, last }: Props<Item>) {
  return drawRow(item, index, last);
}) as <Item>(props: Props<Item>) => ReactNode;
