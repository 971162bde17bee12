import { useEffect, useRef, type PointerEvent } from "react";

const HOLD = 500;
/** A finger that wanders further than this is scrolling. */
const STILL = 10;

/** The handlers of an area that also answers being held, and whether the press that ends now was a long one. */
export function useLongPress(onLongPress?: () => void) {
  const press = useRef<{ timer: ReturnType<typeof setTimeout>; x: number; y: number }>(undefined);
  const isLong = useRef(false);
  const cancel = () => clearTimeout(press.current?.timer);
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  const begin = ({ clientX: x, clientY: y }: PointerEvent) => {
    isLong.current = false;
    const hold = () => {
      isLong.current = true;
      onLongPress?.();
    };
    press.current = { timer: setTimeout(hold, HOLD), x, y };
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
    onContextMenu: (event: { preventDefault(): void }) => event.preventDefault(),
  };
  return { ...handlers, wasLong: () => isLong.current };
}
