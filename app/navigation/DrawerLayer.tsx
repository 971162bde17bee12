/*
 * Draws the drawer as a layer with a backdrop that closes it on a click. The swipe hook works on
 * the same root element, whose attributes carry the drawer's state.
 */
import { useLayoutEffect, useRef } from "react";
import type { LayerOf } from "./layers";
import { navigationStore } from "./NavigationStore";
import { coverScreens } from "./overlays";
import { ScreenContent } from "./ScreenContent";
import { useDrawerSwipe } from "./useDrawerSwipe";

export function DrawerLayer({ screen, covered, inReach, drawer }: LayerOf<"drawer">) {
  const element = useRef<HTMLDivElement>(null);
  useDrawerSwipe(element);
  // This depends on `drawer.open` because the layer is also rendered with the drawer closed, when
  // it must not cover the screens.
  useLayoutEffect(() => (drawer.open ? coverScreens() : undefined), [drawer.open]);
  return (
    <div
      ref={element}
      className="layer drawer"
      data-screen={screen.name}
      data-open={drawer.open || undefined}
      data-at-once={!drawer.animated || undefined}
      data-covered={covered || undefined}
      inert={!inReach}
    >
      <div
        className="backdrop"
        style={{ backgroundColor: drawer.overlayColor }}
        onClick={() => navigationStore.close(screen)}
        aria-hidden
      />
      <div className="panel" style={{ width: drawer.width }}>
        <ScreenContent screen={screen} />
      </div>
    </div>
  );
}
