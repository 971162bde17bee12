/*
 * Draws one pie slice as an SVG path and morphs it when its shape changes. The effect remembers
 * the last target in a ref, and the frames write mixed shapes to the state from which the path is
 * computed.
 */
import { useEffect, useRef, useState } from "react";
import { playFrames } from "../Chart/playFrames";
import { outlineOf, type SliceShape } from "./pieLayout";

const MORPH_MS = 250;

function interpolate(from: SliceShape, to: SliceShape, progress: number): SliceShape {
  const mix = (key: keyof SliceShape) => from[key] + (to[key] - from[key]) * progress;
  return {
    startAngle: mix("startAngle"),
    endAngle: mix("endAngle"),
    padAngle: mix("padAngle"),
    innerRadius: mix("innerRadius"),
    outerRadius: mix("outerRadius"),
  };
}

/** Shows the first shape immediately and animates every change. */
export function AnimatedSliceShape({ color, shape }: { color: string; shape: SliceShape }) {
  const [shown, setShown] = useState(shape);
  const target = useRef(shape);
  const { startAngle, endAngle, padAngle, innerRadius, outerRadius } = shape;

  // The dependencies are the five numbers, because Pie creates a new shape object in every render.
  useEffect(() => {
    const from = target.current;
    const to = { startAngle, endAngle, padAngle, innerRadius, outerRadius };
    target.current = to;
    // On the first run, both shapes are equal, so nothing plays.
    if (outlineOf(from) === outlineOf(to)) return;
    // At 125 of 250 ms, a radius going from 60 to 70 is 65.
    return playFrames(MORPH_MS, (elapsed) => setShown(interpolate(from, to, elapsed / MORPH_MS)));
  }, [startAngle, endAngle, padAngle, innerRadius, outerRadius]);

  return <path d={outlineOf(shown)} fill={color} />;
}
