import { useEffect, useRef, useState, type PointerEvent } from "react";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { firstPlace, placeAtSide, placeWithin, type Area, type Place } from "./place";

/** A touch that moves by fewer pixels than this, horizontally and vertically, is a tap. */
const TAP_RANGE = 5;

interface Touch {
  x: number;
  y: number;
  from: Place;
  isTap: boolean;
}

/** Handles dragging and tapping the button. After a drag, the buttons of all open screens move to the same place. */
export function useDragging(area: Area, onTap: () => void) {
  const [moved, setMoved] = useState<Partial<Place>>({});
  const [isDragged, setIsDragged] = useState(false);
  const touch = useRef<Touch>(undefined);
  const place = placeWithin(area, { ...firstPlace(area), ...moved });

  useEffect(() => GlobalNotification.addImFloatWindowPositionListeners(() => setMoved(global.IMFloatPosition)), []);

  const begin = (event: PointerEvent<HTMLElement>) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    touch.current = { x: event.clientX, y: event.clientY, from: place, isTap: true };
  };

  const move = ({ clientX, clientY }: PointerEvent) => {
    if (!touch.current) return;
    const { x, y, from } = touch.current;
    const [dx, dy] = [clientX - x, clientY - y];
    const isTap = Math.abs(dx) < TAP_RANGE && Math.abs(dy) < TAP_RANGE;
    touch.current.isTap = isTap;
    setIsDragged(!isTap);
    setMoved(isTap ? from : placeWithin(area, { left: from.left + dx, top: from.top + dy }));
  };

  const end = ({ type }: PointerEvent) => {
    const wasTap = touch.current?.isTap;
    touch.current = undefined;
    setIsDragged(false);
    if (wasTap === false) {
      global.IMFloatPosition = placeAtSide(area, place);
      GlobalNotification.updateImFloatWindowPositionListeners();
    } else if (wasTap && type === "pointerup") onTap();
  };

  return { place, isDragged, touches: { onPointerDown: begin, onPointerMove: move, onPointerUp: end, onPointerCancel: end } };
}
