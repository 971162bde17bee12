/*
 * Sizes and styles of a slide and its picture box. Widths are in `cqw`, so they follow the width
 * of the surrounding container.
 */
import type { CSSProperties } from "react";
import { colors } from "./colors";

const slideHeight = 155;
/** A slide's share of the phone's width. */
const slideShare = 0.94;

/**
 * 0.94 becomes a width of 94cqw. The bottom padding leaves 18px in which the picture's shadow can
 * show.
 */
export const sliderEntryStyles = {
  slideShare,
  slideHeight,
  slide: {
    position: "relative",
    width: `${100 * slideShare}cqw`,
    height: slideHeight,
    paddingLeft: "1cqw",
    paddingRight: "1cqw",
    paddingBottom: 18,
  },
  picture: {
    position: "relative",
    height: "100%",
    overflow: "hidden",
    backgroundColor: "#fff",
    boxShadow: "0 10px 10px rgb(26 25 23 / 0.15)",
  },
  pictureEven: { backgroundColor: colors.black },
} as const satisfies Record<string, number | CSSProperties>;
