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
export function Divider({ width, height, marginLeft = 0, backgroundColor = "#dcdcdc", style }: Props) {
  // Between two pixels the ground of so thin a box would vanish; a border never does.
  const line = height === undefined ? { borderTop: `${compact.common.border}px solid ${backgroundColor}` } : { height, backgroundColor };
  return <div style={{ flex: "none", width, marginLeft, ...line, ...style }} />;
}
