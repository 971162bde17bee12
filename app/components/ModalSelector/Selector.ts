import type { ReactNode, Ref } from "react";

/** What the modal sheet shows. */
export interface SelectorContent {
  component: ReactNode;
  /** A tap beside the content cancels the sheet. */
  cancelable?: boolean;
  /** How much higher than its place the content rests. */
  offset?: number;
  /** The adviser has cancelled this very sheet: with a tap beside it, the back key or `cancel`. */
  onCancel?: () => void;
}

export interface SelectorProps {
  ref?: Ref<Selector>;
  maskOpacity: number;
  backgroundColor?: string;
  onCancel?: () => void;
  disabledTouchCancle?: boolean;
}

/** The modal sheet. The callbacks run once it has slid out. */
export interface Selector {
  isShow(): boolean;
  showOnBottom(content: SelectorContent): void;
  showOnTop(content: SelectorContent): void;
  showOnCenter(content: SelectorContent): void;
  hide(callback?: () => void): void;
  /** Reports `onCancel` and hides; does nothing on a sheet that can't be cancelled. */
  cancel(callback?: () => void): void;
  refreshComponent(component: ReactNode): void;
}
