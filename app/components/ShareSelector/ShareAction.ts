import type { CSSProperties } from "react";

/** An entry of the share sheet. */
export interface ShareAction {
  name: string;
  type?: "title" | "vertical" | "checkbox" | "cancel";
  icon?: string;
  style?: CSSProperties;
}
