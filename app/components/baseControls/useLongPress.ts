import { useEffect, useRef, type PointerEvent } from "react";

const HOLD = 500;
/** A finger that wanders further than this is scrolling. */
const STILL = 10;

/** Holding a field brings up the phone's own menu. */
const isField = (target: EventTarget) => target instanceof Element && target.matches("input, textarea");

/** The handlers of an area that also answers being held, and whether the press that ends now was a long one. */
export function useLongPress(onLongPress?: () => void) {
  const press = useRef<{ timer: ReturnType<typeof setTimeout>; x: number; y: number }>(undefined);
  const isLong = useRef(false);
  const cancel = () => clearTimeout(press.current?.timer);
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  const begin = ({ clientX: x, clientY: y, target }: PointerEvent) => {
    isLong.current = false;
    if (isField(target)) return;
    const hold = () => {
      isLong.current = true;
      onLongPress?.();
    };
    press.current = { timer: setTimeout(hold, HOLD), x, y };
    // With a second finger it is a pinch, also while the first one rests.
    window.addEventListener("pointerdown", cancel, { capture: true, once: true });
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    const { x = 0, y = 0 } = press.current ?? {};
    if (Math.hypot(clientX - x, clientY - y) > STILL) cancel();
  };
  const handlers = onLongPress && {
    onPointerDown: begin,
    onPointerMove: move,
    onPointerUp: cancel,
    onPointerCancel: cancel,
    // The click that would follow is meant for nothing that the long press has opened.
    onTouchEnd: (event: { preventDefault(): void }) => isLong.current && event.preventDefault(),
    onContextMenu: (event: { target: EventTarget; preventDefault(): void }) => isField(event.target) || event.preventDefault(),
  };
  return { ...handlers, wasLong: () => isLong.current };
}
