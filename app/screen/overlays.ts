import type { CSSProperties, ReactNode, Ref } from "react";
import type { SyncStatus } from "@/native/hotUpdate";

/** A layer over a screen's body. The back key cancels the one that shows before it closes the screen. */
export interface Overlay {
  isShow(): boolean;
  cancel(): void;
}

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

export interface SharePanel extends Overlay {
  show(content: ShareContent): void;
}

/** An entry of the share sheet. */
export interface ShareAction {
  name: string;
  type?: "title" | "vertical" | "checkbox" | "cancel";
  icon?: string;
  style?: CSSProperties;
}

/** What the modal sheet shows. */
export interface SelectorContent {
  component: ReactNode;
  /** A tap beside the content cancels the sheet. */
  cancelable?: boolean;
  /** How much higher than its place the content rests. */
  offset?: number;
}

export interface SelectorProps {
  ref?: Ref<Selector>;
  maskOpacity: number;
  backgroundColor?: string;
  onCancel?: () => void;
  disabledTouchCancle?: boolean;
}

/** The modal sheet. The callbacks run once it has slid out. */
export interface Selector extends Overlay {
  showOnBottom(content: SelectorContent): void;
  showOnTop(content: SelectorContent): void;
  showOnCenter(content: SelectorContent): void;
  hide(callback?: () => void): void;
  /** Reports `onCancel` and hides; does nothing on a sheet that can't be cancelled. */
  cancel(callback?: () => void): void;
  refreshComponent(component: ReactNode): void;
}

export interface CodePushProps {
  codePushStatusDidChange: (status: SyncStatus) => void;
  codePushDownloadDidProgress: (progress: { receivedBytes: number; totalBytes: number }) => void;
}

/** Where the draggable button of the instant messages may go, and what a tap on it does. */
export interface TouchableViewProps {
  windowTop: number;
  windowBottom: number;
  windowWidth: number;
  unreadNum?: number;
  initLeft?: number;
  initTop?: number;
  onPress?: () => void;
}
