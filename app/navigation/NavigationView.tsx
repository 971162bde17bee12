import { useEffect, useSyncExternalStore } from "react";
import { blurCoveredIframe } from "@/native/iframeFocus";
import { DrawerLayer } from "./DrawerLayer";
import { layers } from "./layers";
import { LightBoxLayer } from "./LightBoxLayer";
import { frontScreen, isAnythingMoving, isLocked } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { PageLayer } from "./PageLayer";
import { useCover } from "./useCover";
import { useStatusBarColor } from "./useStatusBarColor";
import "./frame.css";
import "./motion.css";

/** Draws everything that is open, in the app's frame. */
export function NavigationView() {
  const state = useSyncExternalStore(navigationStore.subscribe, navigationStore.getState);
  useEffect(() => navigationStore.afterRender());
  useEffect(blurCoveredIframe, [state]);
  useStatusBarColor(frontScreen(state)?.style.statusBarColor);
  useCover(isLocked(state));
  return (
    // Taps wait while screens move: the second of two quick ones would hit the screen beneath.
    <div id="frame" data-moving={isAnythingMoving(state) || undefined}>
      {layers(state).map((layer) => {
        if (layer.kind === "lightBox") return <LightBoxLayer key={layer.screen.id} {...layer} />;
        if (layer.kind === "drawer") return <DrawerLayer key={layer.screen.id} {...layer} />;
        return <PageLayer key={layer.screen.id} {...layer} />;
      })}
    </div>
  );
}
