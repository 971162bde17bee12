import { useImperativeHandle, useRef, type Ref } from "react";
import type { Point } from "./geometry";

interface Ends {
  start: Point;
  end: Point;
}

export interface GestureLineHandle {
  /** Moves one or both ends immediately, without rendering. */
  setNativeProps(ends: Partial<Ends>): void;
}

interface GestureLineProps extends Partial<Ends> {
  color?: string;
  ref?: Ref<GestureLineHandle>;
}

const origin: Point = { x: 0, y: 0 };

/** A line of the pattern. It is invisible while both ends are the same. */
export function GestureLine({ color = "#8E91A8", start = origin, end = origin, ref }: GestureLineProps) {
  const line = useRef<SVGLineElement>(null);
  useImperativeHandle(ref, () => ({ setNativeProps: (ends) => moveEnds(line.current, ends) }), []);
  return <line ref={line} x1={start.x} y1={start.y} x2={end.x} y2={end.y} strokeWidth={1} style={{ stroke: color }} />;
}

function moveEnds(line: SVGLineElement | null, { start, end }: Partial<Ends>): void {
  const places = { x1: start?.x, y1: start?.y, x2: end?.x, y2: end?.y };
  for (const [name, place] of Object.entries(places)) if (place !== undefined) line?.setAttribute(name, String(place));
}
