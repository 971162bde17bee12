/*
 * Draws a light box over a backdrop that closes it only if the box allows that. The root element
 * shows its phase, and `useTransitionEnd` watches it.
 */
import { useLayoutEffect, useRef } from "react";
import type { LayerOf } from "./layers";
import { navigationStore } from "./NavigationStore";
import { coverScreens } from "./overlays";
import { ScreenContent } from "./ScreenContent";
import { useTransitionEnd } from "./useTransitionEnd";

export function LightBoxLayer({ screen, covered, inReach }: LayerOf<"lightBox">) {
  const element = useRef<HTMLDialogElement>(null);
  useTransitionEnd(element, screen);
  // Unlike the drawer, a light box covers the screens for as long as it is mounted.
  useLayoutEffect(() => coverScreens(), []);
  const { backgroundColor, blur, tapBackgroundToDismiss } = screen;
  // The `open` attribute shows the dialog without putting it into the browser's top layer, as
  // `showModal()` would.
  return (
    <dialog
      ref={element}
      open
      className="layer light-box"
      aria-modal
      data-screen={screen.name}
      data-phase={screen.phase}
      data-motion={screen.motion}
      data-blur={blur || undefined}
      data-covered={covered || undefined}
      inert={!inReach}
    >
      <div
        className="backdrop"
        style={{ backgroundColor }}
        onClick={() => tapBackgroundToDismiss && navigationStore.close(screen)}
        aria-hidden
      />
      <div className="box">
        <ScreenContent screen={screen} />
      </div>
    </dialog>
  );
}
