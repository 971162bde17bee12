/**
 * Named colours for the slides, such as the dark background of even ones.
 */
export const colors = {
  black: "#1a1917",
  gray: "#888888",
  background1: "#B721FF",
  background2: "#21D4FD",
} as const;
