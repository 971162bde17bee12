/*
 * Draws an ordinary screen as a layer, with its phase and motion as attributes on the element that
 * `useTransitionEnd` watches.
 */
import { useRef } from "react";
import type { LayerOf } from "./layers";
import { ScreenContent } from "./ScreenContent";
import { useTransitionEnd } from "./useTransitionEnd";

export function PageLayer({ screen, aside, covered, inReach }: LayerOf<"page">) {
  const element = useRef<HTMLDivElement>(null);
  useTransitionEnd(element, screen);
  // `|| undefined` omits an attribute, whereas React would write `false` as the text "false".
  return (
    <div
      ref={element}
      className="layer page"
      data-screen={screen.name}
      data-phase={screen.phase}
      data-motion={screen.motion}
      data-aside={aside || undefined}
      data-transparent={screen.style.transparent || undefined}
      data-covered={covered || undefined}
      inert={!inReach}
    >
      <ScreenContent screen={screen} />
    </div>
  );
}
