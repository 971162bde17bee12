/** The radius of a dot. The board is ten times as wide. */
const radius = 37.5;

/** The dots, in units of their own, because the board's size depends on the screen. */
export const board = {
  size: 10 * radius,
  radius,
  /** The centres of the dots 0 to 8, row by row, relative to the top left corner of the board. */
  centres: Array.from({ length: 9 }, (_, dot) => ({
    x: radius * (2 + 3 * (dot % 3)),
    y: radius * (2 + 3 * Math.floor(dot / 3)),
  })),
} as const;
