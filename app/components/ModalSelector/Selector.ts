import type { ReactNode, Ref } from "react";

export interface SelectorContent {
  component: ReactNode;
  /** Allows a tap beside the sheet, the back key and `cancel` to close it. */
  cancelable?: boolean;
  /** Moves the content up by this many pixels. */
  offset?: number;
  /** Called when this sheet is cancelled: by a tap beside it, the back key or `cancel`. */
  onCancel?: () => void;
}

export interface SelectorProps {
  ref?: Ref<Selector>;
  maskOpacity: number;
  backgroundColor?: string;
  onCancel?: () => void;
  disabledTouchCancle?: boolean;
}

/** The handle of a `ModalSelector`. The callbacks run once the sheet has slid out. */
export interface Selector {
  isShow(): boolean;
  showOnBottom(content: SelectorContent): void;
  showOnTop(content: SelectorContent): void;
  showOnCenter(content: SelectorContent): void;
  hide(callback?: () => void): void;
  /** Calls `onCancel` and hides the sheet. Does nothing if the sheet isn't `cancelable`. */
  cancel(callback?: () => void): void;
  refreshComponent(component: ReactNode): void;
}
