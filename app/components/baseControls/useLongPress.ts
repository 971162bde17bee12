import { useEffect, useRef, type PointerEvent } from "react";

const LONG_PRESS_MS = 500;
/** A finger that moves further than this, in px, is scrolling. */
const MAX_PRESS_MOVEMENT = 10;

/** Fields don't report long presses, because a long press on a field opens the phone's own menu. */
const isField = (target: EventTarget) => target instanceof Element && target.matches("input, textarea");

/** Returns the event handlers for an area that can be held, and a function that returns whether the last press was a long one. */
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
    press.current = { timer: setTimeout(hold, LONG_PRESS_MS), x, y };
    // A second finger cancels the long press, because the user is zooming.
    window.addEventListener("pointerdown", cancel, { capture: true, once: true });
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    const { x = 0, y = 0 } = press.current ?? {};
    if (Math.hypot(clientX - x, clientY - y) > MAX_PRESS_MOVEMENT) cancel();
  };
  const handlers = onLongPress && {
    onPointerDown: begin,
    onPointerMove: move,
    onPointerUp: cancel,
    onPointerCancel: cancel,
    // Prevents the click after a long press. It would press an element that the long press has opened.
    onTouchEnd: (event: { preventDefault(): void }) => isLong.current && event.preventDefault(),
    onContextMenu: (event: { target: EventTarget; preventDefault(): void }) => isField(event.target) || event.preventDefault(),
  };
  return { ...handlers, wasLong: () => isLong.current };
}
