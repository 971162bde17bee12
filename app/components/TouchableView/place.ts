import type { TouchableViewProps } from "./TouchableViewProps";

export type Area = Pick<TouchableViewProps, "windowTop" | "windowBottom" | "windowWidth" | "initLeft" | "initTop">;

export interface Place {
  left: number;
  top: number;
}

const SIZE = 50;
const MARGIN = 14;

const between = (lowest: number, value: number, highest: number) => Math.max(lowest, Math.min(value, highest));

/** Where the button stands until it is moved: at the bottom right. */
export function firstPlace({ windowBottom, windowWidth, initLeft, initTop }: Area): Place {
  return { left: initLeft || windowWidth - MARGIN - SIZE, top: initTop || windowBottom - MARGIN - SIZE };
}

/** The nearest place at which the button may be while it is dragged. */
export function placeWithin({ windowTop, windowBottom, windowWidth }: Area, { left, top }: Place): Place {
  return { left: between(MARGIN, left, windowWidth - MARGIN - SIZE), top: between(windowTop, top, windowBottom - SIZE) };
}

/** Where it comes to rest when it is let go: at the side to which its left edge is nearer. */
export function placeAtSide({ windowWidth }: Area, { left, top }: Place): Place {
  return { left: left > windowWidth / 2 ? windowWidth - MARGIN - SIZE : MARGIN, top };
}
