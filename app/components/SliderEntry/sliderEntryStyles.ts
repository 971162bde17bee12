import type { CSSProperties } from "react";
import { compact } from "@/common";
import { colors } from "./colors";

const { width } = compact.screen;
const percentOfWidth = (percent: number) => Math.round((width * percent) / 100);

const margin = percentOfWidth(1);
const itemWidth = percentOfWidth(92) + 2 * margin;
const slideHeight = 155;

/** The widths are calculated from the width of the phone. */
export const sliderEntryStyles = {
  sliderWidth: width,
  itemWidth,
  slideHeight,
  slide: { position: "relative", width: itemWidth, height: slideHeight, paddingLeft: margin, paddingRight: margin, paddingBottom: 18 },
  picture: {
    position: "relative",
    height: "100%",
    overflow: "hidden",
    backgroundColor: "#fff",
    boxShadow: "0 10px 10px rgb(26 25 23 / 0.15)",
  },
  pictureEven: { backgroundColor: colors.black },
} as const satisfies Record<string, number | CSSProperties>;
