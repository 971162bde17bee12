/** A layer over a screen's body. The back key cancels the one that shows before it closes the screen. */
export interface Overlay {
  isShow(): boolean;
  cancel(): void;
}
