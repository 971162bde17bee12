import type { CSSProperties } from "react";

export interface ShareContent {
  text?: string;
  /** The address of the thumbnail. */
  img?: string;
  url?: string;
  title?: string;
  /** The sum of the offered targets: 1 for a WeChat friend, 2 for the moments. By default 7, which is all. */
  options?: number;
  /** Called instead of sharing, whichever target is picked. */
  pressItem?: () => void;
  shareStyle?: CSSProperties;
  /** Called with the chosen platform, a value of `sharePlatform`, before the share starts. */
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
