import type { CSSProperties } from "react";
import { compact } from "@/common/compact";

interface Props {
  width?: number | string;
  height?: number | string;
  marginLeft?: number;
  backgroundColor?: string;
  style?: CSSProperties;
}

/** A thin line, by default as wide as its parent. */
export function Divider({ width, height, marginLeft = 0, backgroundColor = "#dcdcdc", style }: Props) {
  // Drawn as a border, because browsers may not draw the background of an element that is less than a pixel high.
  const line = height === undefined ? { borderTop: `${compact.common.border}px solid ${backgroundColor}` } : { height, backgroundColor };
  return <div style={{ flex: "none", width, marginLeft, ...line, ...style }} />;
}
