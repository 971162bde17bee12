import { compact } from "@/common/compact";

const { width } = compact.screen;
const { height } = compact.common;
const isPortrait = height > width;

const radius = width / (isPortrait ? 10 : 25);
/** The space above the dots, before the board is moved up into it. */
const band = isPortrait ? ((height - width) / 2) * 1.25 : 10;
const top = isPortrait ? band / 1.5 : 30;
const left = isPortrait ? 0 : width / 3.4;

/** The centres of the dots 0 to 8, row by row, as seen from the board's corner. */
const centres = Array.from({ length: 9 }, (_, dot) => ({
  x: radius * (2 + 3 * (dot % 3)),
  y: radius * (2 + 3 * Math.floor(dot / 3)),
}));

/** Where the dots lie, and the message above them. On a phone held sideways there is room for it beside them only. */
export const board = {
  radius,
  centres,
  place: { top, left },
  messagePlace: isPortrait ? { top: 20, height: band / 3 } : { top, width: left, height: 10 * radius },
  /** Of the whole view. */
  minHeight: top + 10 * radius,
} as const;
