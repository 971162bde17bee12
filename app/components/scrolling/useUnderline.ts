import { useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollValue } from "./ScrollValue";
import { underlineAt } from "./underlineAt";
import { useResize } from "./useResize";

/** For the element that comes after the tabs: lies under them where the finger has got to. */
export function useUnderline(scrollValue: ScrollValue, restingWidth: number, colors: readonly (readonly string[])[] = []) {
  const line = useRef<HTMLElement>(null);

  const place = () => {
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

  // With any drawing the labels, and so the widths, may be others.
  useLayoutEffect(place);
  const follow = useEffectEvent(place);
  useEffect(() => scrollValue.subscribe(() => follow()), [scrollValue]);
  useResize(() => line.current!.parentElement!, place);
  return line;
}

function colorAt(position: number, colors: readonly (readonly string[])[]): string | undefined {
  const way = Math.floor(position);
  const ramp = colors[way];
  return ramp ? ramp[Math.round((position - way) * (ramp.length - 1))] : colors.at(-1)?.at(-1);
}
