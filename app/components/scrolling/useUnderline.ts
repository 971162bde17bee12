import { useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollValue } from "./ScrollValue";
import { underlineAt } from "./underlineAt";
import { useResize } from "./useResize";

/**
 * Moves the underline with the swipe. Returns a ref for the underline's element, which must be the last child of the tab bar.
 * `colors[i]` lists the underline's colours on its way from tab `i` to the next one.
 */
export function useUnderline(scrollValue: ScrollValue, restingWidth: number, colors: readonly (readonly string[])[] = []) {
  const line = useRef<HTMLElement>(null);

  const moveUnderline = () => {
    const { style, parentElement } = line.current!;
    const tabs = ([...parentElement!.children] as HTMLElement[]).slice(0, -1);
    const position = scrollValue.value;
    const span = underlineAt(
      position,
      tabs.map(({ offsetLeft: left, offsetWidth: width }) => ({ left, width })),
      restingWidth,
    );
    if (!span) return;
    const glides = Number.isInteger(position) && style.transform !== "";
    style.transition = glides ? "" : "none";
    style.transform = `translateX(${span.left}px)`;
    style.width = `${span.width}px`;
    const color = colorAt(position, colors);
    if (color) style.backgroundColor = color;
  };

  // Each render may change the labels, and so the widths of the tabs.
  useLayoutEffect(moveUnderline);
  const updateUnderline = useEffectEvent(moveUnderline);
  // A layout effect ends before the tab bar disappears, unlike `useEffect`.
  useLayoutEffect(() => scrollValue.subscribe(() => updateUnderline()), [scrollValue]);
  useResize(() => line.current!.parentElement!, moveUnderline);
  return line;
}

function colorAt(position: number, colors: readonly (readonly string[])[]): string | undefined {
  const way = Math.floor(position);
  const ramp = colors[way];
  return ramp ? ramp[Math.round((position - way) * (ramp.length - 1))] : colors.at(-1)?.at(-1);
}
