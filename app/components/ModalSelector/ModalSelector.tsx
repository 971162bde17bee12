import { useImperativeHandle, useRef, useState } from "react";
import { Overlay } from "../Overlay/Overlay";
import type { SelectorContent, SelectorProps } from "./Selector";

interface Sheet extends SelectorContent {
  place: "bottom" | "top" | "center";
  /** False while it slides out. */
  isOpen: boolean;
}

/** A sheet over the screen for whatever the screen wants to ask or show in between. */
export function ModalSelector({ ref, maskOpacity, backgroundColor = "#fff", disabledTouchCancle = false, onCancel }: SelectorProps) {
  const [drawn, draw] = useState<Sheet>();
  // The sheet of this very moment: the next call may come before the next drawing.
  const present = useRef<Sheet>(undefined);
  const afterwards = useRef<(() => void)[]>([]);

  const change = (sheet: Sheet | undefined) => {
    present.current = sheet;
    draw(sheet);
  };

  const show = (place: Sheet["place"]) => (content: SelectorContent) => {
    if (!present.current && content.component) change({ ...content, place, isOpen: true });
  };

  const hide = (callback?: () => void) => {
    if (!present.current) return;
    if (callback) afterwards.current.push(callback);
    change({ ...present.current, isOpen: false });
  };

  const cancel = (callback?: () => void) => {
    if (!present.current?.cancelable) return;
    // The second of two quick taps finds it on its way out.
    if (present.current.isOpen) {
      onCancel?.();
      present.current.onCancel?.();
    }
    hide(callback);
  };

  const closed = () => {
    change(undefined);
    for (const callback of afterwards.current.splice(0)) callback();
  };

  useImperativeHandle(ref, () => ({
    showOnBottom: show("bottom"),
    showOnTop: show("top"),
    showOnCenter: show("center"),
    hide,
    cancel,
    isShow: () => present.current !== undefined,
    refreshComponent: (component) => present.current && change({ ...present.current, component }),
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
