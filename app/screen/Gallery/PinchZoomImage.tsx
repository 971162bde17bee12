import { useEffect, useEffectEvent, useRef, useState } from "react";
import { fitted, moved, pinched, type Placement } from "./zoom";
import styles from "./Gallery.module.css";

interface Props {
  /** The size of the area in which the picture is shown. */
  imageWidth: number;
  imageHeight: number;
  source: { uri: string };
  /** The gallery's current page. When it changes, the zoom is reset. */
  index: number;
}

interface Fingers {
  x: number;
  y: number;
  /** The distance between two fingers, 0 for one finger. */
  distance: number;
}

/** A picture that can be zoomed with two fingers and moved with one. While it isn't zoomed, one finger turns the page. */
export function PinchZoomImage({ imageWidth, imageHeight, source, index }: Props) {
  const view = useRef<HTMLDivElement>(null);
  const start = useRef<Fingers & { placement: Placement }>(undefined);
  const [placed, setPlaced] = useState({ index, placement: fitted });
  const placement = placed.index === index ? placed.placement : fitted;
  const setPlacement = (changed: Placement) => setPlaced({ index, placement: changed });

  const move = useEffectEvent((event: TouchEvent) => {
    const fingers = fingersOf(event);
    const begun = start.current;
    if (!begun && !fingers.distance && placement.zoom === 1) return;
    // Keeps the swiper and the browser's own zoom from reacting.
    event.preventDefault();
    event.stopPropagation();
    const size = { width: imageWidth, height: imageHeight };
    if (!begun || (fingers.distance && !begun.distance)) start.current = { ...fingers, placement };
    else if (fingers.distance) setPlacement(pinched(begun.placement, fingers.distance / begun.distance, size));
    // The finger that remains after a pinch moves nothing.
    else if (!begun.distance) setPlacement(moved(begun.placement, { x: fingers.x - begun.x, y: fingers.y - begun.y }, size));
  });

  useEffect(() => {
    const touched = view.current!;
    const onMove = (event: TouchEvent) => move(event);
    const onEnd = ({ touches }: TouchEvent) => {
      if (touches.length === 0) start.current = undefined;
    };
    // React's listeners are passive: they can't prevent the browser's default action.
    touched.addEventListener("touchmove", onMove, { passive: false });
    for (const end of ["touchend", "touchcancel"] as const) touched.addEventListener(end, onEnd);
    return () => {
      touched.removeEventListener("touchmove", onMove);
      for (const end of ["touchend", "touchcancel"] as const) touched.removeEventListener(end, onEnd);
    };
  }, []);

  const { zoom, left, top } = placement;
  return (
    <div ref={view} className={styles.page} style={{ width: imageWidth, height: imageHeight }}>
      <img src={source.uri} alt="" draggable={false} style={{ width: imageWidth * zoom, height: imageHeight * zoom, left, top }} />
    </div>
  );
}

function fingersOf({ touches }: TouchEvent): Fingers {
  const [first, second] = [touches[0]!, touches[1]];
  const distance = second ? Math.hypot(second.clientX - first.clientX, second.clientY - first.clientY) : 0;
  return { x: first.clientX, y: first.clientY, distance };
}
