import type { CSSProperties } from "react";
import { compact } from "@/common/compact";

interface Props {
  width?: number | string;
  height?: number | string;
  marginLeft?: number;
  backgroundColor?: string;
  style?: CSSProperties;
}

/** A hairline as wide as there is room. */
export function Divider({ width, height = compact.common.border, marginLeft = 0, backgroundColor = "#dcdcdc", style }: Props) {
  return <div style={{ flex: "none", width, height, marginLeft, backgroundColor, ...style }} />;
}
