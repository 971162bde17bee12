import { compact } from "@/common/compact";

const { width } = compact.screen;
const { height } = compact.common;
const isPortrait = height > width;

const radius = width / (isPortrait ? 10 : 25);
/** In portrait, the positions of the board and of the message are fractions of this height. */
const band = ((height - width) / 2) * 1.25;
const top = isPortrait ? band / 1.5 : 30;
const left = isPortrait ? 0 : width / 3.4;

/** The centres of the dots 0 to 8, row by row, relative to the top left corner of the board. */
const centres = Array.from({ length: 9 }, (_, dot) => ({
  x: radius * (2 + 3 * (dot % 3)),
  y: radius * (2 + 3 * Math.floor(dot / 3)),
}));

/** Positions of the dots and of the message. The message is above the dots, or beside them on a phone in landscape. */
export const board = {
  radius,
  centres,
  place: { top, left },
  messagePlace: isPortrait ? { top: 20, height: band / 3 } : { top, width: left, height: 10 * radius },
  /** Minimum height of the whole view. */
  minHeight: top + 10 * radius,
} as const;
