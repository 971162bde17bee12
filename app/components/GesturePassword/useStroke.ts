import { useEffect, useEffectEvent, useRef, useState, type PointerEvent } from "react";
import { flushSync } from "react-dom";
import { board } from "./board";
import type { Point } from "./geometry";
import type { GestureLineHandle } from "./GestureLine";
import { dotAt, getRealPassword, withReached } from "./strokeRules";

export interface StrokeOptions {
  /** After how many milliseconds a finished pattern disappears; 0 leaves it until the next stroke. */
  interval: number;
  /** Passes over the dot between two corners. */
  allowCross: boolean;
  onStart?: () => void;
  /** Told the pattern: the dots 1 to 9, row by row, in the order in which they were taken. */
  onEnd?: (pattern: string) => void;
  onReset?: () => void;
}

/** A finger on its way. The dots are the indices taken so far. */
interface Stroke {
  pointerId: number;
  corner: Point;
  dots: string;
}

const nothing = { dots: "", isOver: false };
const origin: Point = { x: 0, y: 0 };

/** Follows the finger over the board. Its line moves by itself; React draws only when a dot is taken. */
export function useStroke({ interval, allowCross, onStart, onEnd, onReset }: StrokeOptions) {
  const [drawing, setDrawing] = useState(nothing);
  const stroke = useRef<Stroke>(undefined);
  const line = useRef<GestureLineHandle>(null);

  const reset = () => {
    setDrawing(nothing);
    onReset?.();
  };
  const timeIsUp = useEffectEvent(reset);
  useEffect(() => {
    if (!drawing.isOver || interval <= 0) return undefined;
    const timer = setTimeout(() => timeIsUp(), interval);
    return () => clearTimeout(timer);
  }, [drawing, interval]);

  const begin = (event: PointerEvent<HTMLElement>) => {
    if (!event.isPrimary || event.button !== 0) return;
    const { left: x, top: y } = event.currentTarget.getBoundingClientRect();
    const dot = dotAt(seenFrom({ x, y }, event));
    if (dot === -1) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    stroke.current = { pointerId: event.pointerId, corner: { x, y }, dots: String(dot) };
    reset();
    setDrawing({ dots: String(dot), isOver: false });
    line.current?.setNativeProps({ start: board.centres[dot], end: board.centres[dot] });
    onStart?.();
  };

  const move = ({ pointerId, nativeEvent }: PointerEvent) => {
    const { current } = stroke;
    if (current?.pointerId !== pointerId) return;
    const positions = positionsIn(nativeEvent).map((position) => seenFrom(current.corner, position));
    const dots = positions.reduce((taken, position) => withReached(taken, position, allowCross), current.dots);
    if (dots !== current.dots) {
      current.dots = dots;
      // In the same frame as the line, which goes on from the new dot.
      flushSync(() => setDrawing({ dots, isOver: false }));
    }
    line.current?.setNativeProps({ start: board.centres[Number(dots.at(-1))], end: positions.at(-1) });
    if (dots.length === board.centres.length) finish(dots);
  };

  const finish = (dots: string) => {
    leave();
    setDrawing({ dots, isOver: true });
    onEnd?.(getRealPassword(dots));
  };

  const leave = () => {
    stroke.current = undefined;
    line.current?.setNativeProps({ start: origin, end: origin });
  };

  const end = ({ pointerId }: PointerEvent) => {
    if (stroke.current?.pointerId === pointerId) finish(stroke.current.dots);
  };

  /** The phone has taken the finger away, for a call or its own gestures: that was no pattern. */
  const cancel = ({ pointerId }: PointerEvent) => {
    if (stroke.current?.pointerId !== pointerId) return;
    leave();
    reset();
  };

  return { dots: drawing.dots, line, touches: { onPointerDown: begin, onPointerMove: move, onPointerUp: end, onPointerCancel: cancel } };
}

const seenFrom = ({ x, y }: Point, { clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: clientX - x,
  y: clientY - y,
});

/** Browsers report once a frame; in between, a quick finger may have passed over a dot. */
function positionsIn(event: globalThis.PointerEvent) {
  const positions = event.getCoalescedEvents?.() ?? [];
  return positions.length > 0 ? positions : [event];
}
