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
  // A border always shows. The background of an element lower than a pixel may not.
  const line = height === undefined ? { borderTop: `${compact.common.border}px solid ${backgroundColor}` } : { height, backgroundColor };
  return <div style={{ flex: "none", width, marginLeft, ...line, ...style }} />;
}
