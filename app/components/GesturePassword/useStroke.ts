import { useEffect, useEffectEvent, useRef, useState, type PointerEvent } from "react";
import { flushSync } from "react-dom";
import { board } from "./board";
import type { Point } from "./geometry";
import type { GestureLineHandle } from "./GestureLine";
import { dotAt, getRealPassword, addReachedDots } from "./strokeRules";

export interface StrokeOptions {
  /** Time in milliseconds after which a finished pattern disappears. With 0 it stays until the next stroke. */
  interval: number;
  /** If true, a stroke from corner to corner doesn't take the dot between them. */
  allowCross: boolean;
  onStart?: () => void;
  /** Called with the dots in the order in which they were taken, such as "1236". They are numbered from 1 to 9, row by row. */
  onEnd?: (pattern: string) => void;
  onReset?: () => void;
}

/** The stroke in progress. */
interface Stroke {
  pointerId: number;
  /** The place of the board on the screen. */
  area: DOMRect;
  /** The dots taken so far, counted from 0, such as "034". */
  indices: string;
}

const emptyDrawing = { indices: "", isOver: false };
const origin: Point = { x: 0, y: 0 };

/** Follows the finger over the board. The line to the finger moves without React, which renders only when a dot is taken. */
export function useStroke({ interval, allowCross, onStart, onEnd, onReset }: StrokeOptions) {
  const [drawing, setDrawing] = useState(emptyDrawing);
  const stroke = useRef<Stroke>(undefined);
  const line = useRef<GestureLineHandle>(null);

  const reset = () => {
    setDrawing(emptyDrawing);
    onReset?.();
  };
  const onTimeout = useEffectEvent(reset);
  useEffect(() => {
    if (!drawing.isOver || interval <= 0) return undefined;
    const timer = setTimeout(() => onTimeout(), interval);
    return () => clearTimeout(timer);
  }, [drawing, interval]);

  const begin = (event: PointerEvent<HTMLElement>) => {
    if (!event.isPrimary || event.button !== 0) return;
    const area = event.currentTarget.getBoundingClientRect();
    const dot = dotAt(positionOn(area, event));
    if (dot === -1) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    stroke.current = { pointerId: event.pointerId, area, indices: String(dot) };
    reset();
    setDrawing({ indices: String(dot), isOver: false });
    line.current?.setNativeProps({ start: board.centres[dot], end: board.centres[dot] });
    onStart?.();
  };

  const move = ({ pointerId, nativeEvent }: PointerEvent) => {
    const { current } = stroke;
    if (current?.pointerId !== pointerId) return;
    const positions = positionsIn(nativeEvent).map((position) => positionOn(current.area, position));
    const indices = positions.reduce((taken, position) => addReachedDots(taken, position, allowCross), current.indices);
    if (indices !== current.indices) {
      current.indices = indices;
      // Renders in the same frame as the line moves, because the line now starts at the new dot.
      flushSync(() => setDrawing({ indices, isOver: false }));
    }
    line.current?.setNativeProps({ start: board.centres[Number(indices.at(-1))], end: positions.at(-1) });
    if (indices.length === board.centres.length) finish(indices);
  };

  const finish = (indices: string) => {
    clearStroke();
    setDrawing({ indices, isOver: true });
    onEnd?.(getRealPassword(indices));
  };

  const clearStroke = () => {
    stroke.current = undefined;
    line.current?.setNativeProps({ start: origin, end: origin });
  };

  const end = ({ pointerId }: PointerEvent) => {
    if (stroke.current?.pointerId === pointerId) finish(stroke.current.indices);
  };

  /** Called when the phone interrupts the touch, for example because of a call. The stroke isn't reported as a pattern. */
  const cancel = ({ pointerId }: PointerEvent) => {
    if (stroke.current?.pointerId !== pointerId) return;
    clearStroke();
    reset();
  };

  return {
    indices: drawing.indices,
    line,
    touches: { onPointerDown: begin, onPointerMove: move, onPointerUp: end, onPointerCancel: cancel },
  };
}

/** Converts a position on the screen to the board's units. */
const positionOn = ({ left, top, width }: DOMRect, { clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: ((clientX - left) * board.size) / width,
  y: ((clientY - top) * board.size) / width,
});

/**
 * Returns all positions since the last event. Browsers send only one event per frame, and a fast finger may pass a dot
 * between two events.
 */
function positionsIn(event: globalThis.PointerEvent) {
  const positions = event.getCoalescedEvents?.() ?? [];
  return positions.length > 0 ? positions : [event];
}
