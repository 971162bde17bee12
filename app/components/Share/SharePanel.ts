import type { CSSProperties } from "react";

/** The share panel is opened with this. */
export interface ShareContent {
  text?: string;
  /** The address of the thumbnail. */
  img?: string;
  url?: string;
  title?: string;
  /** The sum of the targets offered: 1 is a WeChat friend, 2 the moments; 7 when missing. */
  options?: number;
  /** Takes the place of the share: picking any target only calls it. */
  pressItem?: () => void;
  shareStyle?: CSSProperties;
  /** Told the chosen platform, a value of `sharePlatform`, before the share starts. */
  callback?: (platform: number) => void;
  onPress?: (result: ShareResult) => void;
}

export interface ShareResult {
  success: boolean;
  message?: string;
}

export interface SharePanel {
  show(content: ShareContent): void;
}
