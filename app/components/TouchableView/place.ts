/** The part of the screen in which the button can be dragged, and its first place. */
export interface Area {
  windowTop: number;
  windowBottom: number;
  windowWidth: number;
  initLeft?: number;
  initTop?: number;
}

export interface Place {
  left: number;
  top: number;
}

const SIZE = 50;
const MARGIN = 14;

const clamp = (lowest: number, value: number, highest: number) => Math.max(lowest, Math.min(value, highest));

/** Returns the initial place of the button. By default the bottom right. */
export function firstPlace({ windowBottom, windowWidth, initLeft, initTop }: Area): Place {
  return { left: initLeft || windowWidth - MARGIN - SIZE, top: initTop || windowBottom - MARGIN - SIZE };
}

/** Returns the nearest place within the area. */
export function placeWithin({ windowTop, windowBottom, windowWidth }: Area, { left, top }: Place): Place {
  return { left: clamp(MARGIN, left, windowWidth - MARGIN - SIZE), top: clamp(windowTop, top, windowBottom - SIZE) };
}

/** Returns the place after a drag: at the left or right side, whichever is nearer. */
export function placeAtSide({ windowWidth }: Area, { left, top }: Place): Place {
  return { left: left > windowWidth / 2 ? windowWidth - MARGIN - SIZE : MARGIN, top };
}
