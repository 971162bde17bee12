import { useImperativeHandle, useRef, useState } from "react";
import { Overlay } from "../Overlay/Overlay";
import type { SelectorContent, SelectorProps } from "./Selector";

interface Sheet extends SelectorContent {
  place: "bottom" | "top" | "center";
  /** False while the sheet slides out. */
  isOpen: boolean;
}

/** A sheet over the screen with any content, opened through its `ref`. */
export function ModalSelector({ ref, maskOpacity, backgroundColor = "#fff", disabledTouchCancle = false, onCancel }: SelectorProps) {
  const [drawn, setDrawn] = useState<Sheet>();
  // The current sheet. A ref, because `show` and `hide` may be called twice before the next render.
  const currentSheet = useRef<Sheet>(undefined);
  const callbacks = useRef<(() => void)[]>([]);

  const change = (sheet: Sheet | undefined) => {
    currentSheet.current = sheet;
    setDrawn(sheet);
  };

  const show = (place: Sheet["place"]) => (content: SelectorContent) => {
    if (!currentSheet.current && content.component) change({ ...content, place, isOpen: true });
  };

  const hide = (callback?: () => void) => {
    if (!currentSheet.current) return;
    if (callback) callbacks.current.push(callback);
    change({ ...currentSheet.current, isOpen: false });
  };

  const cancel = (callback?: () => void) => {
    if (!currentSheet.current?.cancelable) return;
    // On the second of two quick taps, the sheet is already sliding out, and `onCancel` has been called.
    if (currentSheet.current.isOpen) {
      onCancel?.();
      currentSheet.current.onCancel?.();
    }
    hide(callback);
  };

  const closed = () => {
    change(undefined);
    for (const callback of callbacks.current.splice(0)) callback();
  };

  useImperativeHandle(ref, () => ({
    showOnBottom: show("bottom"),
    showOnTop: show("top"),
    showOnCenter: show("center"),
    hide,
    cancel,
    isShow: () => currentSheet.current !== undefined,
    refreshComponent: (component) => currentSheet.current && change({ ...currentSheet.current, component }),
  }));

  return (
    <Overlay
      isOpen={drawn?.isOpen ?? false}
      maskOpacity={maskOpacity}
      place={drawn?.place}
      offset={drawn?.offset}
      style={{ backgroundColor }}
      closesByTap={!disabledTouchCancle}
      onDismiss={() => cancel()}
      onClosed={closed}
    >
      {drawn?.component}
    </Overlay>
  );
}
