import "./frame.css";
import "./motion.css";
import { useEffect, useSyncExternalStore, useLayoutEffect } from "react";
import { coverTopLayers } from "@/native/dialogs/topLayers";
import { blurCoveredIframe } from "@/native/iframeFocus";
import { DrawerLayer } from "./DrawerLayer";
import { layers } from "./layers";
import { LightBoxLayer } from "./LightBoxLayer";
import { frontScreen, isAnythingMoving, isLocked } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { PageLayer } from "./PageLayer";

const browserBar = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
const defaultColor = browserBar?.content ?? "";

/** Renders all open screens in the app's frame. */
export function NavigationView() {
  const state = useSyncExternalStore(navigationStore.subscribe, navigationStore.getState);
  useEffect(() => navigationStore.afterRender());
  useEffect(blurCoveredIframe, [state]);
  useStatusBarColor(frontScreen(state)?.style.statusBarColor);
  useLock(isLocked(state));
  return (
    // Taps are ignored while screens move. Otherwise, the second of two quick taps would press something in the screen below.
    <div id="frame" data-moving={isAnythingMoving(state) || undefined}>
      {layers(state).map((layer) => {
        if (layer.kind === "lightBox") return <LightBoxLayer key={layer.screen.id} {...layer} />;
        if (layer.kind === "drawer") return <DrawerLayer key={layer.screen.id} {...layer} />;
        return <PageLayer key={layer.screen.id} {...layer} />;
      })}
    </div>
  );
}

/** Hides dialogs and other layers above the screens while the app is locked. They would cover the lock, which is a screen. */
function useLock(isOn: boolean): void {
  useLayoutEffect(() => {
    if (!isOn) return undefined;
    const uncover = coverTopLayers();
    document.body.dataset.locked = "";
    // A video in full screen would hide the lock.
    if (document.fullscreenElement) void document.exitFullscreen();
    return () => {
      delete document.body.dataset.locked;
      uncover();
    };
  }, [isOn]);
}

/** Sets the colour of the browser's bar and of the strips beside a notch. */
function useStatusBarColor(color = defaultColor): void {
  useEffect(() => {
    document.body.style.backgroundColor = color;
    if (browserBar) browserBar.content = color;
  }, [color]);
}
